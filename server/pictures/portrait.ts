import { createHash } from 'node:crypto'

const backgrounds = [
  ['#3aa0ff', '#1457d9'],
  ['#ff9a6b', '#e2486d'],
  ['#6fdcb4', '#128f8b'],
  ['#b58cff', '#5b3fd6'],
  ['#ffd166', '#f08a24'],
  ['#7c8cff', '#2b2f77'],
]
const skins = ['#f6d3b8', '#e9b48c', '#c98b5e', '#9a6240', '#6e4429']
const hairs = ['#20160f', '#4a2c1a', '#8d5524', '#d9a441', '#a63d2f', '#3c3f58']
const shirts = ['#ffffff', '#10162f', '#ffcf40', '#ff5c7a', '#2fd0a5', '#5b8cff']

/** The hair behind the face and over the forehead. */
const cuts = [
  { back: '', front: 'M58 88c-4-40 20-58 44-56 30 2 46 24 40 56-8-20-22-28-40-28-20 0-34 8-44 28z' },
  {
    back: 'M52 92c0-90 96-90 96 0l6 74H46z',
    front: 'M60 92c2-38 22-50 46-50 22 0 34 16 34 50-8-22-24-36-50-38-12 8-24 20-30 38z',
  },
  {
    back: 'M82 30a18 18 0 1 1 36 0a18 18 0 1 1-36 0z',
    front: 'M58 90c-2-44 18-56 42-56s44 12 42 56c-6-20-18-32-42-32s-36 12-42 32z',
  },
  {
    back: 'M48 84a24 24 0 0 1 14-38 42 34 0 0 1 76 0 24 24 0 0 1 14 38 22 22 0 0 1-10 34H58a22 22 0 0 1-10-34z',
    front: 'M60 86c4-30 20-34 40-34s36 4 40 34c-8-10-14-16-24-14-10-8-22-8-32 0-10-2-16 4-24 14z',
  },
]

/** Chosen so that the seeded people look different. */
const SHUFFLE = 1210

/** A generated face, always the same for a name. */
export function portrait(name: string) {
  const dice = createHash('sha1')
    .update(name + SHUFFLE)
    .digest()
  const pick = <T>(list: T[], die: number) => list[(dice[die] ?? 0) % list.length] as T
  const [light, dark] = pick(backgrounds, 0) as [string, string]
  const skin = pick(skins, 1)
  const hair = pick(hairs, 2)
  const shirt = pick(shirts, 3)
  const cut = pick(cuts, 4)
  const hasHeadset = pick([true, false], 5)
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 200 200">
<defs><linearGradient id="b" x2="0" y2="1"><stop stop-color="${light}"/><stop offset="1" stop-color="${dark}"/></linearGradient></defs>
<path fill="url(#b)" d="M0 0h200v200H0z"/>
<path fill="${hair}" d="${cut.back}"/>
<path fill="${shirt}" d="M28 200c0-38 30-52 72-52s72 14 72 52z"/>
<path fill="${skin}" d="M84 122h32v28a16 14 0 0 1-32 0z"/>
<path fill="#000" opacity=".12" d="M84 132c10 10 22 10 32 0v8c-10 8-22 8-32 0z"/>
<ellipse fill="${skin}" cx="100" cy="96" rx="39" ry="44"/>
<path fill="${hair}" d="${cut.front}"/>
<g fill="#1b1420"><circle cx="86" cy="99" r="4"/><circle cx="114" cy="99" r="4"/></g>
<path fill="none" stroke="#1b1420" stroke-width="3.5" stroke-linecap="round" d="M88 117q12 10 24 0"/>
${hasHeadset ? `<path fill="none" stroke="#10162f" stroke-width="8" d="M56 100a44 54 0 0 1 88 0"/><rect fill="#10162f" x="48" y="88" width="16" height="28" rx="8"/><rect fill="#10162f" x="136" y="88" width="16" height="28" rx="8"/>` : ''}
</svg>`
}
