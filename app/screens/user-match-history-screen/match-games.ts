import type { MatchGame, UserMatchRecord, ValorantMatchHistoryRecord } from 'app/api/records/match-stats'
import type { Result } from 'app/api/result'
import type { Stale } from 'app/models/helpers/call-api'
import type { UserStatsStore } from 'app/models/user-stats-store/user-stats-store'
import type { ComponentType } from 'react'
import { MatchSummary } from './match-summary'

interface HistoryOfGame {
  load(store: UserStatsStore, userId: string): Promise<Result | Stale>
  getMatches(store: UserStatsStore, userId: string): UserMatchRecord[] | undefined
  /** Filters offered by the server. Games without this offer the modes that were played. */
  getFilters?(store: UserStatsStore, userId: string): ValorantMatchHistoryRecord['filters']
  /** Above the filters. */
  Summary?: ComponentType<{ userId: string }>
}

export const matchGames: Record<MatchGame, HistoryOfGame> = {
  'valorant-id': {
    load: (store, userId) => store.fetchValorantMatchHistory(userId),
    getMatches: (store, userId) => store.shownFor('valorantMatchHistory', userId)?.history,
    getFilters: (store, userId) => store.shownFor('valorantMatchHistory', userId)?.filters,
    Summary: MatchSummary,
  },
  'league-of-legends-id': {
    load: (store, userId) => store.fetchLolMatchHistory(userId),
    getMatches: (store, userId) => store.shownFor('lolMatchHistory', userId),
  },
}
