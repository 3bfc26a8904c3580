import { HOUR, limit } from './rate-limits'
import type { World } from './world'

const toOne = limit(20, HOUR)
const fromOne = limit(100, HOUR)
/** So that nobody uses up what somebody else needs to sign in. */
const fromOneToOne = limit(10, HOUR)

/** Counts a code to a number or address, and who asked for it. False after too many. */
export function countCode(world: World, sender: string, to: string) {
  const counts = [
    [toOne, to],
    [fromOne, sender],
    [fromOneToOne, `${sender} ${to}`],
  ] as const
  if (counts.some(([one, key]) => one.isReached(world, key))) return false
  for (const [one, key] of counts) one.add(world, key)
  return true
}
