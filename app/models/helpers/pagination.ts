import type { Pagination } from 'app/api/records/common'
import type { Result } from 'app/api/result'
import { isRecord } from 'app/utils/is-record'
import type { LoadState } from 'app/utils/load-state'
import { when } from 'mobx'
import { getChildType, type Instance, isAlive, types } from 'mobx-state-tree'
import type { Flow, Stale } from './call-api'
import { safeBoolean, safeNumber } from './fields'
import { onlyValid } from './lists'
import { setters } from './setters'

/** The pagination state of a list. Each list sets its own `limit`, the page size. */
export const PaginationInfoModel = types
  .model('PaginatedData', {
    isLoading: safeBoolean(),
    isRefreshing: safeBoolean(),
    limit: safeNumber(5),
    offset: safeNumber(),
    isEndOfFeed: safeBoolean(),
    totalCount: safeNumber(),
  })
  .volatile(() => ({ requests: 0, hasFailed: false }))
  .actions((self) => setters(self, 'isLoading', 'isRefreshing', 'limit', 'offset', 'isEndOfFeed', 'totalCount'))
  .actions((self) => ({
    /** Returns a check whether this request is still the latest. */
    startRequest() {
      self.hasFailed = false
      const number = ++self.requests
      return () => number === self.requests
    },
    fail() {
      self.hasFailed = true
    },
    /** A loaded item was deleted: on the server, those of the next page have moved up. */
    removeOne() {
      self.offset = Math.max(0, (self.offset ?? 0) - 1)
    },
  }))
  .views((self) => ({
    /** The state for `ListState` and `ListEnd`. */
    get state(): LoadState {
      if (self.isLoading || self.isRefreshing) return 'pending'
      if (self.hasFailed) return 'error'
      return self.requests ? 'done' : undefined
    },
  }))

export interface PaginationInfo extends Instance<typeof PaginationInfoModel> {}

interface List<Item> {
  replace(items: Item[]): void
  push(...items: Item[]): void
}

export interface PagedList<R> {
  /** Reload from the first page; by default the next one is loaded. */
  refresh?: boolean
  /** For search results: a refresh replaces a pending request, whose response becomes stale. */
  isSearch?: boolean
  load(page: { limit: number; offset: number }): Flow<R | Stale>
  /** `put` adds the page's items to the list, without repeats: it replaces them on refresh, else appends. */
  show(result: Extract<R, { kind: 'ok' }>, put: <Item>(list: List<Item>, items: Item[]) => void): void
}

/** Endpoints return the pagination next to the list, or both within `data`. */
export type Page = { pagination: Pagination | null } | { data: { pagination: Pagination | null } }

/**
 * Adds a page's new items to a list. Returns their number, and how many the list held before. New posts on the server
 * push loaded ones to the next page, and two rows with the same key would leave gaps.
 */
function addPage<Item>(list: List<Item>, items: Item[], isRefresh: boolean) {
  const type = getChildType(list)
  const idName = (type as unknown as { identifierAttribute?: string }).identifierAttribute ?? 'id'
  const getKey = (item: unknown) => (isRecord(item) ? item[idName] : item)
  const keys = new Set(isRefresh ? [] : [...(list as unknown as Iterable<Item>)].map(getKey))
  const fresh = onlyValid(type, items).filter((item) => {
    const key = getKey(item)
    return key === undefined || (!keys.has(key) && keys.add(key))
  })
  const held = keys.size - fresh.length
  if (isRefresh) list.replace(fresh)
  else list.push(...fresh)
  return { added: fresh.length, held }
}

/**
 * Loads a page of a list, in a flow of the store that holds it, and goes on to the next one if there is nothing new.
 * Does nothing while a request is pending, unless it is a new search, or after the last page, unless it is a refresh.
 * See `discover-store`.
 */
export function* loadPage<R extends Result<Page>>(
  pages: PaginationInfo,
  { refresh = false, isSearch = false, load, show }: PagedList<R>,
): Flow<R | Stale | undefined> {
  const isNewSearch = isSearch && refresh
  if ((pages.isLoading || pages.isRefreshing) && !isNewSearch) return
  if (pages.isEndOfFeed && !refresh) return
  const limit = pages.limit ?? 5

  const isLast = pages.startRequest()
  if (refresh && !isSearch) pages.setIsRefreshing(true)
  else pages.setIsLoading(true)
  try {
    for (let round = 1; ; round++) {
      const result = yield* load({ limit, offset: refresh ? 0 : (pages.offset ?? 0) })
      if (result.kind === 'stale' || !isAlive(pages) || !isLast()) return { kind: 'stale' }
      if (result.kind !== 'ok') {
        pages.fail()
        return result
      }
      const { pagination } = 'data' in result ? result.data : result
      let added = 0
      let held = 0
      show(result as Extract<R, { kind: 'ok' }>, (list, items) => {
        const page = addPage(list, items, refresh)
        added += page.added
        held += page.held
      })
      // Not earlier: after a failed refresh the next page must not restart from the top.
      pages.setOffset((refresh ? 0 : (pages.offset ?? 0)) + limit)
      // More repeated pages than there were items: the server repeats itself for ever.
      pages.setIsEndOfFeed((pagination?.isEndOfFeed ?? false) || (!refresh && !added && round * limit > held + limit))
      pages.setTotalCount(pagination?.totalCount ?? 0)
      if (refresh || added || pages.isEndOfFeed) return result
    }
  } finally {
    if (isAlive(pages) && isLast()) {
      pages.setIsRefreshing(false)
      pages.setIsLoading(false)
    }
  }
}

/** Reloads a list for new items. Waits for a pending page first, which may have been requested before they existed. */
export async function reloadForNews<R>(
  pages: PaginationInfo,
  fetch: (loading: { refresh: true }) => Promise<R>,
): Promise<R> {
  await when(() => !pages.isLoading && !pages.isRefreshing)
  return fetch({ refresh: true })
}
