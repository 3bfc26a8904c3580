import { dice } from './dice'
import { signs } from './signs'

const colors = [
  ['#ff8a5c', '#c2255c', '#3b0f2e'],
  ['#5ad1ff', '#2457d6', '#0b1a4a'],
  ['#7ef0b4', '#118a7e', '#06302f'],
  ['#c79bff', '#6a3be0', '#1f0f52'],
  ['#ffd75e', '#ef7d22', '#4a1c05'],
  ['#ff9ec4', '#b0309a', '#3a0b45'],
  ['#a8b9d6', '#45587d', '#141d33'],
] as const
const shields = [
  'M100 34l54 18v46c0 36-24 58-54 70-30-12-54-34-54-70V52z',
  'M100 30l61 35v70l-61 35-61-35V65z',
  'M100 32a68 68 0 1 1-1 0z',
  'M46 42h108v62c0 30-28 48-54 64-26-16-54-34-54-64z',
]

const defs = (light: string, deep: string, dark: string) => `<defs>
<radialGradient id="ground" cy=".35" r=".8"><stop stop-color="${deep}"/><stop offset="1" stop-color="${dark}"/></radialGradient>
<linearGradient id="metal" x2=".4" y2="1"><stop stop-color="#fff"/><stop offset=".45" stop-color="${light}"/><stop offset="1" stop-color="${deep}"/></linearGradient>
<linearGradient id="field" x2="0" y2="1"><stop stop-color="${deep}"/><stop offset="1" stop-color="${dark}"/></linearGradient>
</defs>`

const sign = (path: string, scale: number, y: number) =>
  `<path fill="url(#metal)" transform="translate(${100 - 12 * scale} ${y - 12 * scale}) scale(${scale})" d="${path}"/>`

/** The emblem of a community, group or team: a sign on a shield. */
export function emblem(seed: string) {
  const { pick, between } = dice(seed)
  const [light, deep, dark] = pick(colors)
  const shield = pick(shields)
  const turn = between(0, 22)
  const rays = Array.from({ length: 16 }, (_, at) => {
    const [from, to] = [(at * 22.5 + turn) * (Math.PI / 180), (at * 22.5 + 11 + turn) * (Math.PI / 180)]
    return `M100 100L${100 + 160 * Math.cos(from)} ${100 + 160 * Math.sin(from)}L${100 + 160 * Math.cos(to)} ${100 + 160 * Math.sin(to)}z`
  })
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 200 200">${defs(light, deep, dark)}
<path fill="url(#ground)" d="M0 0h200v200H0z"/>
<path fill="${light}" opacity=".16" d="${rays.join('')}"/>
<path fill="url(#field)" stroke="url(#metal)" stroke-width="7" stroke-linejoin="round" d="${shield}"/>
${sign(pick(Object.values(signs)), 3.6, 99)}
</svg>`
}

/** A medal on its ribbon, on a transparent background. */
export function badge(seed: string) {
  const { pick } = dice(seed)
  const [light, deep, dark] = pick(colors)
  const edge = Array.from({ length: 40 }, (_, at) => {
    const [angle, reach] = [(at / 40) * 2 * Math.PI, at % 2 ? 58 : 65]
    return `${100 + reach * Math.cos(angle)},${86 + reach * Math.sin(angle)}`
  })
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 200 200">${defs(light, deep, dark)}
<path fill="${deep}" d="M62 120l-22 66 26-6 16 18 20-62zM138 120l22 66-26-6-16 18-20-62z"/>
<polygon fill="url(#metal)" points="${edge.join(' ')}"/>
<circle cx="100" cy="86" r="47" fill="url(#field)"/>
${sign(pick(Object.values(signs)), 2.7, 86)}
</svg>`
}
