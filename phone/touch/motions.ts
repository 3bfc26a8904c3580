import type { Platform } from '../packages'
import type { Point } from '../views/matrix'

type Limit = `${'active' | 'fail'}Offset${'X' | 'Y'}${'Start' | 'End'}`
/** The offsets, set by the app, at which a drag starts or fails. */
export type DragLimits = { [limit in Limit]?: number } & { avgTouches?: boolean }

/** How fingers move, as one kind of gesture sees it. */
export interface Motion {
  /** The number of fingers that the gesture needs. */
  fingers: number
  follow(fingers: Point[]): void
  /** Whether the movement is this gesture; undefined while undecided. */
  isIt(): boolean | undefined
  /** Measures from the current position on. */
  restart(): void
  data(): object
}

/** A phone reports moves this often, in seconds. */
export const FRAME = 0.016

/** How far a finger may move and still only press. */
const SLOP = { android: 8, ios: 10 }

const middleOf = (fingers: Point[]): Point => {
  const sum = fingers.reduce<Point>(([x, y], [left, top]) => [x + left, y + top], [0, 0])
  return [sum[0] / fingers.length, sum[1] / fingers.length]
}

export function createDrag(limits: DragLimits, platform: Platform): Motion {
  const own = platform === 'android' ? /^(active|fail)Offset/ : /^activeOffset/
  const least = Object.keys(limits).some((name) => own.test(name)) ? Infinity : SLOP[platform]
  const placeOf = (fingers: Point[]) =>
    platform === 'ios' || limits.avgTouches ? middleOf(fingers) : (fingers.at(-1) as Point)
  let count = 0
  let from: Point = [0, 0]
  let place: Point = [0, 0]
  let speed: Point = [0, 0]
  const way = (): Point => [place[0] - from[0], place[1] - from[1]]
  const isBeyond = (kind: 'active' | 'fail') =>
    way().some((far, axis) => {
      const limit = `${kind}Offset${axis ? 'Y' : 'X'}` as const
      const [start, end] = [limits[`${limit}Start`], limits[`${limit}End`]]
      return far < (start ?? -Infinity) || far > (end ?? Infinity)
    })

  return {
    fingers: 1,
    follow(fingers) {
      const next = placeOf(fingers)
      const [right, down] = [next[0] - place[0], next[1] - place[1]]
      if (fingers.length === count) speed = [right / FRAME, down / FRAME]
      else from = [from[0] + right, from[1] + down] // adding or lifting a finger is no movement
      count = fingers.length
      place = next
    },
    isIt: () => (isBeyond('fail') ? false : isBeyond('active') || Math.hypot(...way()) >= least || undefined),
    restart() {
      from = place
    },
    data() {
      const [translationX, translationY] = way()
      return { translationX, translationY, velocityX: speed[0], velocityY: speed[1] }
    },
  }
}

export function createPinch(platform: Platform): Motion {
  /** Android first waits until the fingers move apart at all, then until they go on. */
  const least = platform === 'android' ? 3 * SLOP.android : SLOP.ios
  let from = 0
  let span = 0

  return {
    fingers: 2,
    follow([one, other]) {
      if (!one || !other) return
      span = Math.hypot(one[0] - other[0], one[1] - other[1])
      from ||= span
    },
    isIt: () => Math.abs(span - from) >= least || undefined,
    restart() {
      from = span
    },
    data: () => ({ scale: span / from }),
  }
}
