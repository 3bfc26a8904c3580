import type { GroupResultMemberRecord } from 'app/api/records/event-results'

// Within one group. The leaderboard itself is in the server's order.

/** Those without a place come last. */
const rank = ({ position }: GroupResultMemberRecord) => position || Number.POSITIVE_INFINITY

const byPlace = (one: GroupResultMemberRecord, other: GroupResultMemberRecord) => {
  const [first, second] = [rank(one), rank(other)]
  return first === second ? 0 : first - second
}

export const orderByPlace = (members: readonly GroupResultMemberRecord[]) => [...members].sort(byPlace)

/** Of large groups only the best are shown in the leaderboard. Leaders come first, and everybody finds themselves. */
export function getShownMembers(members: readonly GroupResultMemberRecord[], limit: number, me?: string) {
  const sorted = [...members].sort(
    (one, other) => Number(other.isLeader ?? false) - Number(one.isLeader ?? false) || byPlace(one, other),
  )
  const shown = sorted.slice(0, limit)
  const own = sorted.slice(limit).find(({ user_id }) => user_id === me)
  return own ? [own, ...shown] : shown
}
