import { ink } from './ink'
import { owl } from './owl'
import { at, gear, hammer, hardHat, sparkle } from './props'
import type { Scene } from './scenes'

const FRAMES = 16
/** The frame in which the hammer hits. */
const HIT = 11

const LOW = 92
const fall = [128, 106, LOW, LOW + 5, LOW]

/** The wing's angle in each frame: up slowly, down fast. */
const swing = (frame: number) => {
  const first = HIT - 2
  return frame < first ? LOW + 52 * Math.sin((Math.PI / 2) * (frame / first)) : (fall[frame - first] ?? LOW)
}

const barrier = `
  <rect x="22" y="196" width="10" height="34" rx="4" fill="#8A97B5"/><rect x="228" y="196" width="10" height="34" rx="4" fill="#8A97B5"/>
  <clipPath id="board"><rect x="10" y="170" width="240" height="34" rx="9"/></clipPath>
  <g clip-path="url(#board)"><path fill="#FFE3BF" d="M10 170H250V204H10Z"/>${[0, 1, 2, 3, 4, 5]
    .map((index) => `<path fill="${ink.orange}" d="M${index * 48 - 8} 170h24l-24 34h-24Z"/>`)
    .join('')}</g>`

/** The working mascot, as frames of a loop. */
export const construction: Scene[] = Array.from({ length: FRAMES }, (_, frame) => ({
  width: 260,
  height: 260,
  drawing: `
    ${at(196, 62, gear(38), { turn: (frame * 45) / FRAMES })}${at(52, 60, gear(26, ink.paleBlue), { turn: 20 - (frame * 45) / FRAMES })}
    ${at(8, 46, owl({ mood: frame >= HIT && frame < HIT + 3 ? 'joy' : 'calm', look: [0.8, 0.4], hat: hardHat(), wings: [0, swing(frame)], tool: at(0, 0, hammer(), { turn: 150 }) }), { scale: 0.82 })}
    ${barrier}
    ${frame === HIT || frame === HIT + 1 ? at(226, 152, sparkle(ink.yellow), { scale: frame === HIT ? 1.1 : 0.7 }) : ''}`,
}))
