import type { Point } from '../views/matrix'

/** A gesture, such as a drag, that competes for a touch. */
export interface Gesture {
  /** Receives the fingers' positions. Returns whether the touch is this gesture; undefined while undecided. */
  follow(fingers: Point[]): boolean | undefined
  /** The gesture has won the touch: `move` follows for each movement. */
  start(): void
  move(): void
  /** The last finger has left, or the touch was another gesture. */
  end(hadIt: boolean): void
  tag?: number
  /** Tags of the gestures that may have the touch at the same time. */
  others?: number[]
}

/** Gives the touch to the first gesture that recognises it, which ends its rivals. */
export function createContest(gestures: Gesture[], onStart: () => void) {
  const open = new Set(gestures)
  const started = new Set<Gesture>()
  const drop = (one: Gesture) => {
    if (open.delete(one)) one.end(started.delete(one))
  }

  const start = (one: Gesture) => {
    const rivals = [...open].filter((other) => other !== one && !one.others?.includes(other.tag ?? 0))
    if (rivals.some((other) => started.has(other))) return drop(one)
    for (const other of rivals) drop(other)
    started.add(one)
    onStart()
    one.start()
  }

  return {
    follow(fingers: Point[]) {
      // The gesture that started last is notified first.
      for (const one of [...[...started].reverse(), ...[...open].filter((other) => !started.has(other))]) {
        if (!open.has(one)) continue
        const isIt = one.follow(fingers)
        if (started.has(one)) one.move()
        else if (isIt) start(one)
        else if (isIt === false) drop(one)
      }
    },
    end: () => gestures.forEach(drop),
  }
}
