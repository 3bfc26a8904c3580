import type { PageRequest, Pagination } from 'app/api/records/common'
import type {
  MatchFilters,
  MatchHistoryHighlightsRecord,
  ServerDrivenNode,
  ServerDrivenScreenRecord,
} from 'app/api/records/server-driven-ui'
import type { Http } from '../http'
import { path } from '../path'

interface MatchHistoryRows {
  filters: MatchFilters
  filterTitleMap: Record<string, string>
  rows: ServerDrivenNode[] | null
  pagination: Pagination | null
}

export const serverDrivenUI = ({ get }: Http) => ({
  /** The path comes from the server; any part of it may be an id. */
  getServerDrivenUIScreen: (screenPath: string) =>
    get(`{${screenPath}}`, (data: ServerDrivenScreenRecord) => ({ data })),
  fetchServerDrivenMatchHistoryHighlights: (gameId: string, userId: string) =>
    get(
      path`/server-driven-ui/${gameId}/${userId}/match-history-highlights`,
      (data: MatchHistoryHighlightsRecord) => ({ data }),
      { params: { game_id: gameId, user_id: userId } },
    ),
  fetchServerDrivenMatchHistoryRows: (
    gameId: string,
    userId: string,
    { limit = 20, offset = 0, filters = {} }: PageRequest & { filters?: Record<string, number[]> } = {},
  ) =>
    get(path`/server-driven-ui/${gameId}/${userId}/match-history`, (data: MatchHistoryRows) => ({ data }), {
      params: { limit, offset, filters },
    }),
  fetchServerDrivenMatchDetailsPost: (gameId: string, userId: string, matchStatsId: string) =>
    get(
      path`/server-driven-ui/games/${gameId}/${userId}/match-details-post/${matchStatsId}`,
      (data: ServerDrivenNode) => ({ data }),
    ),
})
