import type { EventStructure } from 'app/models/event-store/event-results'

/** What a challenge or leaderboard counts. */
export const actionNameOf = (structure?: Pick<EventStructure, 'actionHeaders'>) =>
  [...(structure?.actionHeaders.values() ?? [])][0] ?? 'Count'
