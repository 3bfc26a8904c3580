import { dice } from './dice'
import { badge, emblem } from './emblem'
import { gameIcon } from './game-icon'
import { toJpeg } from './jpeg'
import { portrait } from './portrait'
import { scenery } from './scenery'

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

/** Generators by kind of picture, with the owner's id as seed. */
const kinds = {
  portraits: (id: string) => toJpeg(portrait(id), 200),
  'game-icons': (id: string) => {
    const icon = gameIcon(id)
    return icon ? toJpeg(icon, 200) : undefined
  },
  emblems: (id: string) => toJpeg(emblem(id), 240),
  badges: (id: string) => toJpeg(badge(id), 200),
  banners: (id: string) => toJpeg(scenery(id, 1200, 480), 1200),
  events: (id: string) => toJpeg(scenery(id, 960, 540), 960),
  posts: (id: string) => {
    const [width, height] = shapeOfPost(id)
    return toJpeg(scenery(id, width, height), width)
  },
}

export type PictureKind = keyof typeof kinds

/** A JPEG; undefined for an unknown kind, or a game without an icon. */
export const drawPicture = (kind: string, id: string) =>
  Object.hasOwn(kinds, kind) ? kinds[kind as PictureKind](id) : undefined
