import type { EventStructure } from 'app/models/event-store/event-results'

/** A team, community or side, with the first leaderboard that ranks it. */
export function findGroup(leaderboards: readonly EventStructure[], groupId: string) {
  for (const structure of leaderboards) {
    const group = structure.results.find((result) => result.groupId === groupId)
    if (group) return { structure, group }
  }
  return undefined
}
