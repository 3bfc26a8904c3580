import { crowdId } from './crowd'
import { forgetInSets } from './forget'
import { endFriendship } from './friendships'
import { onDeletion, stateSlice, type World } from './world'

/** Ids of the people that each person has blocked. */
const blocks = stateSlice(
  () => new Map<string, Set<string>>(),
  (all) => all.set(crowdId('tango'), new Set(['user-ana'])),
)
onDeletion(blocks, forgetInSets)

export const blockedBy = (world: World, person: string): ReadonlySet<string> => blocks(world).get(person) ?? new Set()

export function setBlocked(world: World, person: string, other: string, isBlocked: boolean) {
  const blocked = new Set(blockedBy(world, person))
  if (isBlocked) blocked.add(other)
  else blocked.delete(other)
  blocks(world).set(person, blocked)
  if (isBlocked) endFriendship(world, person, other)
}

/** Whether either has blocked the other. */
export const isBlockedBetween = (world: World, one: string, other: string) =>
  Boolean(blocks(world).get(one)?.has(other) || blocks(world).get(other)?.has(one))

export const isBlockedWithAny = (world: World, person: string, others: Iterable<string>) =>
  [...others].some((other) => isBlockedBetween(world, person, other))
