import type { PageRequest } from 'app/api/records/common'
import type { GolfHistoryRecord } from 'app/api/records/golf'
import type { LolMatchRecord, ValorantMatchHistoryRecord } from 'app/api/records/match-stats'
import type { ServerDrivenNode } from 'app/api/records/server-driven-ui'
import type { Http } from '../http'
import { path } from '../path'

interface RoundHistoryRequest extends PageRequest {
  user_id: string
  /** Selected values by filter. */
  filters?: Record<string, (string | number)[] | null | undefined>
}

const chosen = (filters: RoundHistoryRequest['filters'] = {}) =>
  Object.fromEntries(Object.entries(filters).filter(([, values]) => values?.length))

export const matchStats = ({ get }: Http) => ({
  fetchUserStats: (userId: string) => get(path`/user/${userId}/stats`, (stats: unknown[]) => ({ stats })),
  fetchStatsCardUI: (userId: string) =>
    get(path`/user/${userId}/stats-ui`, (statsCards: ServerDrivenNode[]) => ({ statsCards })),

  fetchValorantMatchHistory: (userId: string) =>
    get(path`/user/${userId}/stats/val/match-history`, (matchHistory: ValorantMatchHistoryRecord) => ({
      matchHistory,
    })),
  fetchValorantMatchHistorySummary: (userId: string) =>
    get(path`/user/${userId}/stats/val/match-history-summary`, (matchHistorySummary: unknown) => ({
      matchHistorySummary,
    })),
  fetchValorantMatchScoreboard: (userId: string, matchId: string) =>
    get(path`/user/${userId}/stats/val/match-scoreboard/${matchId}`, (scoreboard: unknown) => ({ scoreboard })),
  fetchValorantMatchTimeline: (userId: string, matchId: string) =>
    get(path`/user/${userId}/stats/val/match-timeline/${matchId}`, (timeline: unknown) => ({ timeline })),

  fetchLolMatchHistory: (userId: string) =>
    get(path`/user/${userId}/stats/lol/match-history`, (matchHistory: LolMatchRecord[]) => ({ matchHistory })),
  fetchLolMatchScoreboard: (userId: string, matchId: string | number) =>
    get(path`/user/${userId}/stats/lol/match-scoreboard/${matchId}`, (scoreboard: unknown) => ({ scoreboard })),

  fetchPGARoundHistory: ({ user_id, limit = 20, offset = 0, filters }: RoundHistoryRequest) =>
    get(path`/user/${user_id}/stats/pga2k23/round-history`, (data: GolfHistoryRecord) => ({ data }), {
      params: { limit, offset, ...chosen(filters) },
      expects: 'record',
    }),
  fetchPGARoundDetails: (userId: string, roundId: string) =>
    get(path`/user/${userId}/stats/pga2k23/round-details/${roundId}`, (roundDetails: unknown) => ({ roundDetails })),
})
