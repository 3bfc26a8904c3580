import type { Point } from '../views/matrix'

/** What wants a touch for itself, as a drag does. */
export interface Gesture {
  /** Hears where the fingers are. Says whether the touch is one; undefined as long as it may become one. */
  follow(fingers: Point[]): boolean | undefined
  /** Has the touch from now on, and hears of each move. */
  start(): void
  move(): void
  /** The last finger has left, or the touch was another gesture. */
  end(hadIt: boolean): void
  tag?: number
  /** The tags of those that may have the touch, too. */
  others?: number[]
}

/** Gives a touch to the first gesture that it is, which ends the others. */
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
      // Who has had the touch for the shortest time hears first.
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
