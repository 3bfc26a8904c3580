import { entryOf } from '../entry-of'
import { dice } from './dice'
import { signs } from './signs'

const svg = (width: number, height: number, content: string, box = `0 0 ${width} ${height}`) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="${box}">${content}</svg>`

const suits = [
  ['#ff7a5c', '#8f1d3c'],
  ['#5ad1ff', '#2446a8'],
  ['#7ef0b4', '#0f6f68'],
  ['#c79bff', '#4b2bb0'],
  ['#ffd75e', '#c25a12'],
  ['#ff9ec4', '#8d2480'],
] as const

/** A playable character on a transparent background: the whole figure, or only the face. */
export function hero(id: string, isFace = false) {
  const { pick } = dice(id)
  const [light, deep] = pick(suits)
  const skin = pick(['#f6d3b8', '#e0a77c', '#a86d43', '#6e4429'])
  const hair = pick(['#20160f', '#5c2a1a', '#e8e3d8', '#d9a441', '#3c3f78'])
  const cut = pick([
    'M66 48c0-44 68-44 68 0-6-16-18-22-34-22s-28 6-34 22z',
    'M62 74c-6-70 82-70 76 0-4-24-10-40-38-40s-34 16-38 40z',
    'M70 44q-10-32 20-30 6-12 22-6 26 0 18 36-12-14-30-14t-30 14z',
  ])
  const cloak = pick(['M64 92L40 262l40-18zM136 92l24 170-40-18z', '', 'M60 88h80l18 150H42z'])
  return svg(
    200,
    400,
    `<path fill="${deep}" opacity=".55" d="${cloak}"/>
<path fill="#232838" d="M76 214h46l8 170h-26l-5-120-5 120H70z"/>
<path fill="${light}" d="M58 100q42-20 84 0l-14 122H72z"/>
<path fill="${deep}" d="M58 100l-18 96 16 6 14-60zM142 100l18 96-16 6-14-60zM84 94h32l-16 36zM72 196h56v14H72z"/>
<path fill="${skin}" d="M90 76h20v22q-10 10-20 0z"/>
<ellipse fill="${skin}" cx="100" cy="56" rx="28" ry="33"/>
<path fill="${hair}" d="${cut}"/>
<path fill="#1b1420" d="M86 56h8v5h-8zM106 56h8v5h-8zM92 74h16v3H92z"/>`,
    isFace ? '44 2 112 112' : '30 0 140 400',
  )
}

const weapons: Record<string, [width: number, path: string]> = {
  rifle: [430, 'M0 36l70-8 20-12h120v-8h40v8h90v8h90v12h-90v8H240l12 50h-30l-18-48h-28l-10 24h-26l4-26-60 4-84 26z'],
  marksman: [560, 'M0 40l90-10 20-8h80V6h120v14h250v10H330v14H200l-14 34h-24l4-32-70 2-96 26z'],
  shotgun: [400, 'M0 44l80-18h130v-8h190v12H250v14h-70l-90 4-90 32z'],
  pistol: [150, 'M10 12h134v28H66L52 60H44l-8 38H4l14-54-10-6z'],
  revolver: [180, 'M16 18l20-10h136v16h-70v16H74L60 58H48L36 98H4l20-60z'],
}

/** A weapon's silhouette in black. */
export function weapon(id: string) {
  const known = entryOf(weapons, id)
  return known && svg(known[0], 100, `<path d="${known[1]}"/>`)
}

/** The body on which hits are counted. The app tints it. */
export const body = () =>
  svg(
    100,
    208,
    '<circle cx="50" cy="20" r="17"/><path d="M24 42h52q14 0 16 16l6 56H84l-8-46v48H24V68l-8 46H2l6-56q2-16 16-16zM25 120h22l-3 86H26zM53 120h22l-1 86H56z"/>',
  )

/** An ability, an item or a spell: one of the signs in a frame. */
export function gear(id: string) {
  const { pick } = dice(id)
  const [light, deep] = pick(suits)
  return svg(
    40,
    40,
    `<rect fill="${deep}" stroke="${light}" stroke-width="2" x="1" y="1" width="38" height="38" rx="6"/><path fill="#fff" transform="translate(8 8)" d="${pick(Object.values(signs))}"/>`,
  )
}

/** A hole among trees, from above. */
export function golfCourse(id: string) {
  const { between } = dice(id)
  const trees = Array.from({ length: 70 }, () => {
    const [x, y] = [between(0, 960), between(0, 480)]
    return `<circle cx="${x}" cy="${y}" r="${between(14, 34)}" fill="#2f6b3a" opacity=".9"/>`
  })
  const [start, bend, end] = [between(90, 380), between(60, 420), between(110, 370)]
  const way = `M90 ${start}Q480 ${bend} 850 ${end}`
  return svg(
    960,
    480,
    `<path fill="#3f8246" d="M0 0h960v480H0z"/>${trees.join('')}
<g fill="none" stroke-linecap="round"><path stroke="#6fb45f" stroke-width="150" d="${way}"/><path stroke="#8fd074" stroke-width="96" d="${way}"/></g>
<ellipse cx="600" cy="${(bend + end) / 2 + 70}" rx="60" ry="26" fill="#f2e2b0"/><circle cx="850" cy="${end}" r="62" fill="#b4ea92"/>
<path stroke="#fff" stroke-width="5" d="M850 ${end}v-74"/><path fill="#e8453c" d="M852 ${end - 74}l44 14-44 14z"/>`,
  )
}
