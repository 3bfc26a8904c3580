import { HOUR, limit } from './rate-limits'
import type { World } from './world'

const toOne = limit(20, HOUR)
const fromOne = limit(100, HOUR)
/** So that nobody can use up the codes that somebody else needs to sign in. */
const fromOneToOne = limit(10, HOUR)
/** Past its limit a network address still gets a code now and then: a whole school may share it. */
const lately = limit(1, HOUR / 120)

/** Counts a code to a number or address, and who asked for it. False after too many. */
export function countCode(world: World, sender: string, to: string) {
  const both = `${sender} ${to}`
  const isRefused =
    fromOneToOne.isReached(world, both) ||
    (toOne.isReached(world, to) && fromOneToOne.isUsed(world, both)) ||
    (fromOne.isReached(world, sender) && lately.isReached(world, sender))
  if (isRefused) return false
  toOne.add(world, to)
  fromOne.add(world, sender)
  fromOneToOne.add(world, both)
  lately.add(world, sender)
  return true
}

/** A correctly entered code no longer counts, since its requester was entitled to it. */
export function uncountCode(world: World, sender: string, to: string) {
  toOne.takeBack(world, to)
  fromOne.takeBack(world, sender)
  fromOneToOne.takeBack(world, `${sender} ${to}`)
}
