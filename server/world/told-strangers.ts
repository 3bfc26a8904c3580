import { followsOf } from './follows'
import { areFriends } from './friendships'
import { groupsOf } from './groups'
import { DAY, limit } from './rate-limits'
import type { News } from './stored-notification'
import type { World } from './world'

/** Whether `to` is a friend of `by`, or follows them. */
export const isKnownTo = (world: World, to: string, by: string) =>
  areFriends(world, to, by) || followsOf(world, to).some(({ to_user_id }) => to_user_id === by)

const strangers = limit(100, DAY)
const told = limit(1, DAY)

/**
 * Whether the person named in the notification has been named to too many strangers today. Each category counts
 * separately, so that applause doesn't use up requests. Members of the same group aren't strangers.
 */
export function isStrangerTooMany(world: World, to: string, { category = 'Social', data = {} }: News) {
  const { from_user_id: by } = data
  if (!by || isKnownTo(world, to, by) || groupsOf(world, to).some(({ members }) => members.has(by))) return false
  const [all, both] = [`${by} ${category}`, `${by} ${to} ${category}`]
  if (told.isUsed(world, both)) return false
  if (strangers.isReached(world, all)) return true
  strangers.add(world, all)
  told.add(world, both)
  return false
}
