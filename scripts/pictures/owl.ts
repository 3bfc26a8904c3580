import { ink } from './ink'

type Mood = 'calm' | 'joy' | 'sad' | 'wink'

type Coat = { body: string; wing: string; shade: string }

type Owl = {
  mood?: Mood
  /** Direction of the eyes, from -1 to 1. */
  look?: [x: number, y: number]
  /** How far each wing is raised, in degrees. */
  wings?: [left: number, right: number]
  coat?: Coat
  headset?: string
  /** Drawn between body and wings. */
  holding?: string
  /** Moves with the right wing; its origin is the wing's tip. */
  tool?: string
  hat?: string
}

export const coats = {
  blue: { body: ink.blue, wing: ink.deepBlue, shade: '#335A99' },
  light: { body: ink.lightBlue, wing: '#3F7FE8', shade: '#4A8AF2' },
  orange: { body: '#FFA53A', wing: '#F28A1C', shade: '#F99A2E' },
  violet: { body: '#8E6BE8', wing: '#7250CC', shade: '#8160DA' },
}

/** The mascot: small and round, on a field of 200 by 200, its feet at 192. */
export const owl = ({
  mood = 'calm',
  look = [0, 0],
  wings = [0, 0],
  coat = coats.blue,
  headset = '',
  holding = '',
  tool = '',
  hat = '',
}: Owl = {}) => `
  ${wing('left', wings[0], coat, { behind: true })}${wing('right', wings[1], coat, { behind: true, tool })}
  <g fill="${ink.orange}">${foot(78)}${foot(122)}</g>
  <path fill="${coat.body}" d="M100 36C116 36 130 39 141 45C148 40 157 33 166 30C169 29 171 31 171 34C170 46 168 57 166 66
    C174 80 178 96 178 112C178 158 146 186 100 186C54 186 22 158 22 112C22 96 26 80 34 66C32 57 30 46 29 34C29 31 31 29 34 30
    C43 33 52 40 59 45C70 39 84 36 100 36Z"/>
  <path fill="${coat.shade}" d="M178 112C178 158 146 186 100 186C54 186 22 158 22 112C34 150 62 170 100 170S166 150 178 112Z"/>
  <ellipse cx="100" cy="146" rx="46" ry="36" fill="${ink.cream}"/>
  <g fill="none" stroke="${ink.sand}" stroke-width="4" stroke-linecap="round">${[
    [82, 146],
    [100, 146],
    [118, 146],
    [91, 160],
    [109, 160],
  ]
    .map(([x = 0, y = 0]) => `<path d="M${x - 5} ${y}q5 5 10 0"/>`)
    .join('')}</g>
  <g fill="${ink.cream}"><circle cx="69" cy="93" r="36"/><circle cx="131" cy="93" r="36"/></g>
  ${eye(69, mood === 'wink' ? 'calm' : mood, look)}${eye(131, mood === 'wink' ? 'joy' : mood, look)}
  <path fill="${ink.orange}" d="M100 102C106 102 111 106 110 111C108 117 104 122 100 125C96 122 92 117 90 111C89 106 94 102 100 102Z"/>
  <path fill="#E9831A" d="M100 125C96 122 92 117 90 111C96 114 104 114 110 111C108 117 104 122 100 125Z"/>
  ${mood === 'sad' ? `<path fill="#7DB6FF" d="M136 116C141 123 143 127 143 131A7 7 0 0 1 129 131C129 127 131 123 136 116Z"/>` : `<g fill="${ink.pink}" opacity=".55"><ellipse cx="45" cy="116" rx="9" ry="6"/><ellipse cx="155" cy="116" rx="9" ry="6"/></g>`}
  ${holding}
  ${wing('left', wings[0], coat)}${wing('right', wings[1], coat, { tool })}
  ${headset && earphones(headset)}${hat}`

/** A raised wing is drawn behind the body, else in front of it. */
const wing = (side: 'left' | 'right', angle: number, coat: Coat, { behind = false, tool = '' } = {}) =>
  angle > 60 === behind
    ? `<g transform="${side === 'right' ? 'matrix(-1 0 0 1 200 0) ' : ''}rotate(${angle} 34 112)">
        ${tool && `<g transform="translate(30 158)">${tool}</g>`}<path fill="${coat.wing}" d="${WING}"/></g>`
    : ''

const WING = 'M30 100C40 104 48 118 48 136C48 152 42 164 33 168C20 160 12 146 13 130C14 114 20 101 30 100Z'

const foot = (x: number) =>
  `<path d="M${x - 13} 190C${x - 15} 183 ${x - 8} 180 ${x} 180S${x + 15} 183 ${x + 13} 190C${x + 12} 194 ${x + 6} 194 ${x + 4} 190C${x + 3} 194 ${x - 3} 194 ${x - 4} 190C${x - 6} 194 ${x - 12} 194 ${x - 13} 190Z"/>`

const eye = (x: number, mood: Mood, [toX, toY]: [number, number]) => {
  if (mood === 'joy')
    return `<path d="M${x - 17} 98Q${x} 74 ${x + 17} 98" fill="none" stroke="${ink.night}" stroke-width="8" stroke-linecap="round"/>`
  const [cx, cy] = [x + toX * 9, 94 + toY * 8]
  const out = x < 100 ? -1 : 1
  const lid =
    mood === 'sad'
      ? `<path fill="${ink.cream}" d="M${x - 24 * out} 68H${x + 24 * out}V92Q${x} 74 ${x - 24 * out} 72Z"/>
         <path d="M${x - 15 * out} 66Q${x + 4 * out} 67 ${x + 19 * out} 78" fill="none" stroke="${ink.night}" stroke-width="6" stroke-linecap="round"/>`
      : ''
  return `<circle cx="${cx}" cy="${cy}" r="21" fill="${ink.night}"/>
    <circle cx="${cx + 7}" cy="${cy - 8}" r="7" fill="#fff"/><circle cx="${cx - 7}" cy="${cy + 8}" r="3.5" fill="#fff" opacity=".8"/>${lid}`
}

const earphones = (color: string) => `
  <path d="M24 88C28 52 58 33 100 33S172 52 176 88" fill="none" stroke="${ink.night}" stroke-width="9" stroke-linecap="round"/>
  <path d="M24 112C26 132 42 138 60 135" fill="none" stroke="${ink.night}" stroke-width="5" stroke-linecap="round"/>
  <ellipse cx="64" cy="134" rx="9" ry="6.5" fill="${ink.night}"/>
  <g fill="${color}"><rect x="11" y="76" width="24" height="42" rx="12"/><rect x="165" y="76" width="24" height="42" rx="12"/></g>`
