import type { Pagination } from 'app/api/records/common'
import type { MatchHistoryRowsRecord } from 'app/api/records/server-driven-ui'
import { recordError } from 'app/platform/crash-reports'
import { flow, type Instance, types } from 'mobx-state-tree'
import { ask, type Flow } from '../helpers/ask'
import { safeString } from '../helpers/fields'
import { replaceItems } from '../helpers/lists'
import { loadPage, PaginationInfoModel } from '../helpers/pagination'
import { free, listOf, mapOf, number, orNull, plainModel, record, text } from '../helpers/plain-model'
import { withEnvironment } from '../helpers/with-environment'
import { withRootStore } from '../helpers/with-root-store'
import { MatchHistoryRowUIModel } from '../server-driven-ui/match-history-row'
import { MiniStatCardModel } from '../server-driven-ui/stats-card'

export const OfferedFiltersModel = plainModel('MatchFilters', mapOf(mapOf(number)))
const FilterTitlesModel = plainModel('FilterTitles', mapOf(text))

interface Loading {
  /** From the first page, as by default. */
  refresh?: boolean
  /** The numbers of the chosen options, by filter. */
  filters?: Record<string, number[]>
}

/** What a page of matches that the server describes shows. */
export const ServerDrivenMatchHistoryScreenModel = types
  .model('ServerDrivenMatchHistoryScreen', {
    game_id: types.string,
    user_id: types.string,
    highlightsTitleText: safeString(),
    highlightsTitleTx: safeString(),
    highlightsTitleTxOptions: types.frozen<unknown>(),
    highlights: types.array(MiniStatCardModel),
    history: types.array(MatchHistoryRowUIModel),
    filters: types.optional(OfferedFiltersModel, {}),
    filterTitleMap: types.optional(FilterTitlesModel, {}),
    pagination: types.optional(PaginationInfoModel, { limit: 20 }),
  })
  .volatile(() => ({ loadingHighlights: false }))
  .extend(withEnvironment)
  .extend(withRootStore)
  .actions((self) => ({
    fetchHighlights: flow(function* (): Flow<unknown> {
      if (self.loadingHighlights) return
      self.loadingHighlights = true
      const result = yield* ask(self, (api) => api.fetchServerDrivenMatchHistoryHighlights(self.game_id, self.user_id))
      if (result.kind === 'stale') return result
      self.loadingHighlights = false
      if (result.kind !== 'ok') return result
      const { titleText, titleTx, titleTxOptions, highlights } = result.data
      self.highlightsTitleText = titleText ?? ''
      self.highlightsTitleTx = titleTx ?? ''
      self.highlightsTitleTxOptions = titleTxOptions ?? {}
      replaceItems(self.highlights, highlights ?? [])
      return result
    }),

    /** A refresh doesn't wait for a page that is loading: with other filters it would belong to another list. */
    fetchMatchHistoryRows: flow(function* ({ refresh = true, filters = {} }: Loading = {}) {
      const { pagination, game_id, user_id } = self
      return yield* loadPage(pagination, {
        refresh,
        isSearch: Boolean(pagination.isLoading || pagination.isRefreshing),
        *load(page) {
          const result = yield* ask(self, (api) =>
            api.fetchServerDrivenMatchHistoryRows(game_id, user_id, { ...page, filters }),
          )
          return result.kind === 'ok' ? readRows(result.data, page.limit) : result
        },
        show({ data }, put) {
          self.filters = data.filters
          self.filterTitleMap = data.filterTitleMap
          put(self.history, data.rows ?? [])
        },
      })
    }),
  }))
  .actions((self) => ({
    afterAttach() {
      void self.fetchHighlights()
      void self.fetchMatchHistoryRows()
    },
  }))

const orFalse = (value: unknown) => Boolean(value)
const orZero = (value: unknown) => Number(value) || 0

const readBody = record<Required<Omit<MatchHistoryRowsRecord, 'rows'>> & { rows?: unknown[] | null }>({
  filters: OfferedFiltersModel.readOnce,
  filterTitleMap: FilterTitlesModel.readOnce,
  rows: orNull(listOf(free)),
  pagination: orNull(record<Pagination>({ isEndOfFeed: orFalse, totalCount: orZero }), null),
})

/** A short page is the last one, whatever the server says. */
function readRows(body: MatchHistoryRowsRecord, limit: number) {
  try {
    const data = readBody(body)
    const isShort = Boolean(data.rows && data.rows.length < limit)
    const { isEndOfFeed, totalCount } = data.pagination ?? { isEndOfFeed: false, totalCount: 0 }
    return { kind: 'ok', data: { ...data, pagination: { isEndOfFeed: isEndOfFeed || isShort, totalCount } } } as const
  } catch (error) {
    recordError(error)
    return { kind: 'bad-data' } as const
  }
}

export interface ServerDrivenMatchHistoryScreen extends Instance<typeof ServerDrivenMatchHistoryScreenModel> {}
