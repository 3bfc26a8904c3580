import { dice } from './dice'
import { badge, emblem } from './emblem'
import { gameIcon } from './game-icon'
import { toJpeg, toPng } from './jpeg'
import { body, gear, golfCourse, hero, weapon } from './match-pictures'
import { portrait } from './portrait'
import { scenery } from './scenery'
import { signs } from './signs'

/** Photos in both orientations, and screenshots. */
const shapes = [
  [960, 540],
  [960, 540],
  [800, 800],
  [720, 900],
  [960, 720],
  [540, 960],
] as const

/** Width and height of a post's picture. */
export const shapeOfPost = (id: string) => dice(`shape of ${id}`).pick(shapes)

type Change = (svg: string) => string
const keep: Change = (svg) => svg
const darken: Change = (svg) => svg.replace('</svg>', '<path opacity=".65" d="M0 0h9999v9999H0z"/></svg>')

/** Generators by kind of picture, with the owner's id as seed. */
const kinds = {
  portraits: (id: string) => toJpeg(portrait(id), 200),
  'game-icons': (id: string) => {
    const icon = gameIcon(id)
    return icon ? toJpeg(icon, 200) : undefined
  },
  emblems: (id: string) => toJpeg(emblem(id), 240),
  badges: (id: string) => toPng(badge(id), 200),
  signs: (id: string) =>
    Object.hasOwn(signs, id)
      ? toPng(
          `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 24 24"><path d="${signs[id as keyof typeof signs]}"/></svg>`,
          96,
        )
      : undefined,
  heroes: (id: string) => toPng(hero(id), 240),
  'hero-faces': (id: string) => toPng(hero(id, true), 150),
  weapons: (id: string) => {
    const icon = weapon(id)
    return icon ? toPng(icon, 400) : undefined
  },
  bodies: () => toPng(body(), 100),
  gear: (id: string) => toPng(gear(id), 96),
  courses: (id: string, shown: number, change: Change) => toJpeg(change(golfCourse(id)), fit(960, shown)),
  banners: (id: string, shown: number, change: Change) => toJpeg(change(scenery(id, 1200, 480)), fit(1200, shown)),
  events: (id: string, shown: number, change: Change) => toJpeg(change(scenery(id, 960, 540)), fit(960, shown)),
  posts: (id: string, shown: number) => {
    const [width, height] = shapeOfPost(id)
    return toJpeg(scenery(id, width, height), fit(width, shown))
  },
}

/** Rounds up to one of a few sizes, since each is rendered once and cached. */
const fit = (width: number, shown: number) => Math.min(width, Math.ceil(shown / 400) * 400)

export type PictureKind = keyof typeof kinds

/** A JPEG for a space of that width, or a PNG if partly transparent. Undefined if there is no such picture. */
export const drawPicture = (kind: string, id: string, width = 960, isDark = false) =>
  Object.hasOwn(kinds, kind) ? kinds[kind as PictureKind](id, width, isDark ? darken : keep) : undefined
