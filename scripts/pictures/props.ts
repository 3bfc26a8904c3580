import { ink } from './ink'

/** Moved, then scaled and rotated about its own origin. */
export const at = (x: number, y: number, drawing: string, { scale = 1, turn = 0, flip = false } = {}) =>
  `<g transform="translate(${x} ${y}) rotate(${turn}) scale(${flip ? -scale : scale} ${scale})">${drawing}</g>`

const round = (x: number, y: number, r: number, fill: string) => `<circle cx="${x}" cy="${y}" r="${r}" fill="${fill}"/>`

/** 120 by 76, centred. */
export const controller = (color = ink.night, accent = ink.lightBlue) => `
  <path fill="${color}" d="M-34 -34C-24 -38 -18 -32 -10 -32H10C18 -32 24 -38 34 -34C50 -28 62 10 59 28C57 41 42 42 34 31L25 18
    C23 15 20 14 17 14H-17C-20 14 -23 15 -25 18L-34 31C-42 42 -57 41 -59 28C-62 10 -50 -28 -34 -34Z"/>
  <path fill="${ink.white}" d="M-33 -21H-25V-12H-16V-4H-25V5H-33V-4H-42V-12H-33Z"/>
  ${round(29, -19, 5, ink.yellow)}${round(40, -8, 5, accent)}${round(29, 3, 5, ink.red)}${round(18, -8, 5, ink.green)}`

/** The tail points to the origin. */
export const bubble = (content: string, color = ink.white, flip = false) => `
  <path fill="${color}" transform="scale(${flip ? -1 : 1} 1)" d="M0 0C-2 -8 -4 -12 -10 -16H-12C-24 -16 -32 -24 -32 -36V-46C-32 -58 -24 -66 -12 -66H34
    C46 -66 54 -58 54 -46V-36C54 -24 46 -16 34 -16H14C10 -8 6 -4 0 0Z"/>
  <g transform="translate(${flip ? -11 : 11} -41)">${content}</g>`

export const dots = (color = ink.blue) => [-16, 0, 16].map((x) => round(x, 0, 5.5, color)).join('')

export const heart = (color = ink.red) =>
  `<path fill="${color}" d="M0 16C-22 2 -20 -14 -9 -14C-4 -14 -1 -11 0 -7C1 -11 4 -14 9 -14C20 -14 22 2 0 16Z"/>`

export const star = (color = ink.yellow, points = 5, inner = 0.5) => {
  const corner = (index: number) => {
    const radius = index % 2 ? 16 * inner : 16
    const angle = (Math.PI * index) / points - Math.PI / 2
    return `${(radius * Math.cos(angle)).toFixed(1)} ${(radius * Math.sin(angle)).toFixed(1)}`
  }
  const corners = Array.from({ length: points * 2 }, (_, index) => corner(index))
  return `<path fill="${color}" stroke="${color}" stroke-width="4" stroke-linejoin="round" d="M${corners.join('L')}Z"/>`
}

export const sparkle = (color = ink.white) => star(color, 4, 0.3)

/** A branch with leaves, of any width. */
export const branch = (width: number) => `
  <path d="M0 0Q${width / 2} 14 ${width} -4" fill="none" stroke="#7A5236" stroke-width="16" stroke-linecap="round"/>
  <path d="M6 -3Q${width / 2} 10 ${width - 6} -7" fill="none" stroke="#946746" stroke-width="5" stroke-linecap="round"/>
  ${at(width * 0.04, 4, leaf(), { turn: 130 })}${at(width * 0.97, -6, leaf('#2FA76A'), { turn: -30 })}${at(width * 0.93, 2, leaf(), { turn: 60 })}`

const leaf = (color = ink.green) => `<path fill="${color}" d="M0 0C6 -14 24 -18 38 -10C30 4 14 10 0 0Z"/>`

export const trophy = () => `
  <g fill="none" stroke="#F2A51E" stroke-width="11"><path d="M-42 -52H-62C-64 -24 -50 -10 -32 -8"/><path d="M42 -52H62C64 -24 50 -10 32 -8"/></g>
  <path fill="${ink.yellow}" d="M-44 -68H44C46 -28 36 2 10 10V30H-10V10C-36 2 -46 -28 -44 -68Z"/>
  <path fill="#FFDE85" d="M-36 -62H-24C-24 -34 -18 -14 -8 -2C-28 -10 -36 -34 -36 -62Z"/>
  <rect x="-50" y="-76" width="100" height="14" rx="7" fill="#FFD669"/>
  <path fill="#F2A51E" d="M-10 22H10V30C22 32 28 38 30 46H-30C-28 38 -22 32 -10 30Z"/>
  <rect x="-38" y="46" width="76" height="24" rx="7" fill="${ink.night}"/>
  <rect x="-18" y="53" width="36" height="10" rx="5" fill="${ink.paleBlue}"/>
  ${at(0, -32, star(ink.white), { scale: 1.05 })}`

/** A phone in portrait, centred; `screen` is drawn on a centred area of 80 by 140. */
export const phone = (screen: string) => `
  <rect x="-50" y="-88" width="100" height="176" rx="18" fill="${ink.night}"/>
  <rect x="-42" y="-80" width="84" height="160" rx="11" fill="${ink.paleBlue}"/>
  <rect x="-14" y="-76" width="28" height="7" rx="3.5" fill="${ink.night}"/>${screen}`

export const bell = (color = ink.yellow) => `
  <path fill="#F2A51E" d="M-10 22A10 10 0 0 0 10 22Z"/>
  <path fill="${color}" d="M0 -34C4 -34 6 -31 6 -27C20 -24 26 -14 26 0V10C26 14 30 17 33 20C35 23 33 26 30 26H-30C-33 26 -35 23 -33 20
    C-30 17 -26 14 -26 10V0C-26 -14 -20 -24 -6 -27C-6 -31 -4 -34 0 -34Z"/>
  <path d="M-15 2C-15 -8 -11 -14 -4 -17" fill="none" stroke="#FFE6A8" stroke-width="6" stroke-linecap="round"/>`

export const confetti = (bits: [x: number, y: number, turn: number][]) =>
  bits
    .map(([x, y, turn], index) => {
      const color = [ink.yellow, ink.red, ink.green, ink.lightBlue, ink.pink][index % 5]
      return at(x, y, `<rect x="-5" y="-2.5" width="10" height="5" rx="2.5" fill="${color}"/>`, { turn })
    })
    .join('')

/** Held at its origin, with the head up. */
export const hammer = () => `
  <rect x="-5" y="-60" width="10" height="76" rx="5" fill="#B07A4E"/>
  <path fill="${ink.night}" d="M-20 -74H14C22 -74 28 -68 28 -60H10V-52H-10V-56H-20Z"/>`

export const hardHat = () => `
  <path fill="${ink.yellow}" d="M44 58C44 22 70 8 100 8S156 22 156 58Z"/>
  <path fill="#FFDE85" d="M88 10Q100 4 112 10V58H88Z"/>
  <rect x="34" y="52" width="132" height="13" rx="6.500" fill="#F2A51E"/>`

/** A centred gear with eight teeth. */
export const gear = (radius: number, color = '#B9CBEA') => {
  const tooth = `<rect x="${-radius * 0.17}" y="${-radius * 1.2}" width="${radius * 0.34}" height="${radius * 0.5}" rx="${radius * 0.07}" fill="${color}"/>`
  const teeth = Array.from({ length: 8 }, (_, index) => at(0, 0, tooth, { turn: index * 45 }))
  return `${teeth.join('')}<circle r="${radius * 0.72}" fill="none" stroke="${color}" stroke-width="${radius * 0.5}"/>`
}
