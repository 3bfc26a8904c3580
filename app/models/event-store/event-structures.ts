import { hasPassed } from 'app/dates/has-passed'
import type { EventStructure } from './event-results'

/** A stable integer hash, to order whatever the server left unordered. */
export function stringToNumberHash(text?: string | null) {
  let hash = 0
  for (let at = 0; at < (text?.length ?? 0); at++) hash = (31 * hash + (text as string).charCodeAt(at)) | 0
  return Math.abs(hash)
}

type Ending = { end_timestamp: Date | null } | null | undefined
type MaybeStructure = Pick<EventStructure, 'end_timestamp_override' | 'isCompleted'> | null | undefined

export function isStructureActive(event: Ending, structure: MaybeStructure) {
  if (!event || !structure) return false
  const end = structure.end_timestamp_override ?? event.end_timestamp
  return end !== null && !hasPassed(end)
}

/** Whether the structure's rewards can still be won, or have been. */
export const isStructureEligible = (event: Ending, structure: MaybeStructure) =>
  isStructureActive(event, structure) || Boolean(event && structure?.isCompleted)

type Sorted = Pick<EventStructure, 'displayType' | 'grouping_sub_leaderboard' | 'orderIndexForSort'>

const rank = ({ displayType }: Sorted) => {
  if (!displayType) return 2
  return displayType.includes('leaderboard') ? 0 : 1
}

/** Sorts in place: leaderboards first, those of single groups after the others. */
export const sortEventStructures = <Structure extends Sorted>(structures: Structure[]) =>
  structures.sort((one, other) => {
    const byRank = rank(one) - rank(other)
    const bySub = rank(one) ? 0 : Number(one.grouping_sub_leaderboard) - Number(other.grouping_sub_leaderboard)
    return byRank || bySub || one.orderIndexForSort - other.orderIndexForSort
  })
