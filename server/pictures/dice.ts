import { createHash } from 'node:crypto'

/** A seeded random generator. */
export function dice(seed: string) {
  let state = createHash('sha1').update(seed).digest().readUInt32LE()
  /** From 0 to 1, exclusive. */
  const roll = () => {
    state = (state + 0x6d2b79f5) | 0
    let mixed = Math.imul(state ^ (state >>> 15), 1 | state)
    mixed = (mixed + Math.imul(mixed ^ (mixed >>> 7), 61 | mixed)) ^ mixed
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 2 ** 32
  }
  return {
    between: (low: number, high: number) => low + roll() * (high - low),
    pick: <T>(list: readonly T[]) => list[Math.floor(roll() * list.length)] as T,
  }
}

export type Dice = ReturnType<typeof dice>
