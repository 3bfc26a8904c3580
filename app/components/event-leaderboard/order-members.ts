import type { GroupResultMemberRecord } from 'app/api/records/event-results'

// For the members of one group. The leaderboard itself keeps the server's order.

/** Members without a place come last. */
const rank = ({ position }: GroupResultMemberRecord) => position || Number.POSITIVE_INFINITY

const byPlace = (one: GroupResultMemberRecord, other: GroupResultMemberRecord) => {
  const [first, second] = [rank(one), rank(other)]
  return first === second ? 0 : first - second
}

export const orderByPlace = (members: readonly GroupResultMemberRecord[]) => [...members].sort(byPlace)

/** A group's members in a leaderboard: leaders, then the best, up to `limit`. A user ranked below them comes on top. */
export function getShownMembers(members: readonly GroupResultMemberRecord[], limit: number, me?: string) {
  const sorted = [...members].sort(
    (one, other) => Number(other.isLeader ?? false) - Number(one.isLeader ?? false) || byPlace(one, other),
  )
  const shown = sorted.slice(0, limit)
  const own = sorted.slice(limit).find(({ user_id }) => user_id === me)
  return own ? [own, ...shown] : shown
}
