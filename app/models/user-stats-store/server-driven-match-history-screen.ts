import type { Pagination } from 'app/api/records/common'
import type { MatchHistoryRowsRecord } from 'app/api/records/server-driven-ui'
import { recordError } from 'app/platform/telemetry/crash-reports'
import { flow, type Instance, types } from 'mobx-state-tree'
import { callApi } from '../helpers/call-api'
import { safeString } from '../helpers/fields'
import { type FilteredLoading, loadFilteredPage } from '../helpers/filtered-page'
import { replaceItems } from '../helpers/lists'
import { PaginationInfoModel } from '../helpers/pagination'
import { free, listOf, mapOf, number, orNull, plainModel, record, text } from '../helpers/plain-model'
import { loadUntilAnswered } from '../helpers/retry'
import { withEnvironment } from '../helpers/with-environment'
import { withRootStore } from '../helpers/with-root-store'
import { MatchHistoryRowUIModel } from '../server-driven-ui/match-history-row'
import { MiniStatCardModel } from '../server-driven-ui/stats-card'

export const OfferedFiltersModel = plainModel('MatchFilters', mapOf(mapOf(number)))
const FilterTitlesModel = plainModel('FilterTitles', mapOf(text))

/** The state of a server-driven match history page. */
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
  .extend(withEnvironment)
  .extend(withRootStore)
  .actions((self) => ({
    fetchHighlights: flow(function* () {
      const result = yield* callApi(self, (api) =>
        api.fetchServerDrivenMatchHistoryHighlights(self.game_id, self.user_id),
      )
      if (result.kind !== 'ok') return result
      const { titleText, titleTx, titleTxOptions, highlights } = result.data
      self.highlightsTitleText = titleText ?? ''
      self.highlightsTitleTx = titleTx ?? ''
      self.highlightsTitleTxOptions = titleTxOptions ?? {}
      replaceItems(self.highlights, highlights ?? [])
      return result
    }),

    fetchMatchHistoryRows: flow(function* ({ refresh = true, filters = {} }: FilteredLoading = {}) {
      const { pagination, game_id, user_id } = self
      return yield* loadFilteredPage(pagination, {
        refresh,
        filters,
        *load(page) {
          const result = yield* callApi(self, (api) =>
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
      void loadUntilAnswered(self, 'highlights', self.fetchHighlights)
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
