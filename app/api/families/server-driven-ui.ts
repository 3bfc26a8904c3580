import type { PageRequest } from 'app/api/records/common'
import type {
  MatchHistoryHighlightsRecord,
  MatchHistoryRowsRecord,
  ServerDrivenNode,
} from 'app/api/records/server-driven-ui'
import type { Http } from '../http'
import { path } from '../path'

export const serverDrivenUI = ({ get }: Http) => ({
  /** The path comes from the server; any part of it may be an id. */
  getServerDrivenUIScreen: (screenPath: string) =>
    get(`{${screenPath}}`, (data: unknown) => ({ data }), { expects: 'record' }),
  fetchServerDrivenMatchHistoryHighlights: (gameId: string, userId: string) =>
    get(
      path`/server-driven-ui/${gameId}/${userId}/match-history-highlights`,
      (data: MatchHistoryHighlightsRecord) => ({ data }),
      { params: { game_id: gameId, user_id: userId }, expects: 'record' },
    ),
  fetchServerDrivenMatchHistoryRows: (
    gameId: string,
    userId: string,
    { limit = 20, offset = 0, filters = {} }: PageRequest & { filters?: Record<string, number[]> } = {},
  ) =>
    get(path`/server-driven-ui/${gameId}/${userId}/match-history`, (data: MatchHistoryRowsRecord) => ({ data }), {
      params: { limit, offset, filters },
      expects: 'record',
    }),
  fetchServerDrivenMatchDetailsPost: (gameId: string, userId: string, matchStatsId: string) =>
    get(
      path`/server-driven-ui/games/${gameId}/${userId}/match-details-post/${matchStatsId}`,
      (data: ServerDrivenNode) => ({ data }),
    ),
})
