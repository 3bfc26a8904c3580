import type { Event } from 'app/models/event-store/event'
import type { EventResult, EventStructure } from 'app/models/event-store/event-results'
import { sortEventStructures } from 'app/models/event-store/event-structures'

/** A row of the results tab. Rows are recycled among those of the same type. */
export type ResultsItem = { key: string } & (
  | { type: 'COUNTDOWN_TIMER' | 'SYNCING_DATA_HEADER' | 'CHALLENGES_TITLE_SECTION' }
  | { type: 'LEADERBOARD_TITLE_SECTION' | 'LEADERBOARD_HEADER_ROW' | 'CHALLENGE'; structure: EventStructure }
  | { type: 'PLAYER' | 'GROUP'; structure: EventStructure; result: EventResult }
)

const CHALLENGE = /^(streak-)?challenge-(solo|team|community|all-participants|public-team)$/
const GROUPS = ['leaderboard-team', 'leaderboard-community', 'leaderboard-public-team']

/** Countdown, challenges and the first leaderboard, in this order. Types that only newer versions know are left out. */
export function getResultsItems(event: Event): ResultsItem[] {
  const { challengeStructures = [], leaderboardStructures: [leaderboard] = [] } = event
  const items: ResultsItem[] = []
  const addTitle = (type: 'COUNTDOWN_TIMER' | 'SYNCING_DATA_HEADER' | 'CHALLENGES_TITLE_SECTION') =>
    items.push({ key: type, type })

  if (!event.hasStarted) addTitle('COUNTDOWN_TIMER')
  if (event.results?.isPullingStats) addTitle('SYNCING_DATA_HEADER')

  if (challengeStructures.length) addTitle('CHALLENGES_TITLE_SECTION')
  for (const structure of sortEventStructures([...challengeStructures]))
    if (CHALLENGE.test(structure.displayType ?? '')) items.push({ key: structure.id, type: 'CHALLENGE', structure })

  if (!leaderboard?.results.length) return items
  for (const type of ['LEADERBOARD_TITLE_SECTION', 'LEADERBOARD_HEADER_ROW'] as const)
    items.push({ key: type, type, structure: leaderboard })
  const isSolo = leaderboard.displayType === 'leaderboard-solo'
  if (isSolo || GROUPS.includes(leaderboard.displayType ?? ''))
    for (const [at, result] of leaderboard.results.entries()) {
      const key = `result ${result.user_id || result.groupId || at}`
      items.push({ key, type: isSolo ? 'PLAYER' : 'GROUP', structure: leaderboard, result })
    }
  return items
}
