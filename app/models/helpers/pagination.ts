import type { Pagination } from 'app/api/records/common'
import type { Result } from 'app/api/result'
import { getChildType, type Instance, types } from 'mobx-state-tree'
import type { Flow, Stale } from './ask'
import { safeBoolean, safeNumber } from './fields'
import { fitting } from './lists'
import { setters } from './setters'

/** How far a paged list is loaded. Each list starts it with its own `limit`, the size of a page. */
export const PaginationInfoModel = types
  .model('PaginatedData', {
    isLoading: safeBoolean(),
    isRefreshing: safeBoolean(),
    limit: safeNumber(5),
    offset: safeNumber(),
    isEndOfFeed: safeBoolean(),
    totalCount: safeNumber(),
  })
  .volatile(() => ({ requests: 0 }))
  .actions((self) => setters(self, 'isLoading', 'isRefreshing', 'limit', 'offset', 'isEndOfFeed', 'totalCount'))
  .actions((self) => ({
    /** Whether the request that asks is still the last one. */
    startRequest() {
      const number = ++self.requests
      return () => number === self.requests
    },
  }))

export interface PaginationInfo extends Instance<typeof PaginationInfoModel> {}

interface List<Item> {
  replace(items: Item[]): void
  push(...items: Item[]): void
}

interface PagedList<R> {
  /** Start again from the first page; otherwise the next one is loaded. */
  refresh?: boolean
  /** What is searched for changes: a refresh goes out at once, and the answer to an older one no longer counts. */
  isSearch?: boolean
  load(page: { limit: number; offset: number }): Flow<R | Stale>
  /** `put` takes the page's items into the list: in place of the old ones after a refresh, else behind them. */
  show(result: Extract<R, { kind: 'ok' }>, put: <Item>(list: List<Item>, items: Item[]) => void): void
}

/** Where the endpoints leave it: beside the list, or around both. */
type Page = { pagination: Pagination | null } | { data: { pagination: Pagination | null } }

/**
 * Loads one page of a list, in a flow of the store that holds it. Does nothing while a page is on its way or when the
 * list has ended. See "A paged list" in ARCHITECTURE.md.
 */
export function* loadPage<R extends Result<Page>>(
  pages: PaginationInfo,
  { refresh = false, isSearch = false, load, show }: PagedList<R>,
): Flow<R | Stale | undefined> {
  const isNewSearch = isSearch && refresh
  if ((pages.isLoading || pages.isRefreshing) && !isNewSearch) return
  if (pages.isEndOfFeed && !refresh) return
  const limit = pages.limit ?? 5
  const offset = refresh ? 0 : (pages.offset ?? 0)

  const isLast = pages.startRequest()
  if (refresh && !isSearch) pages.setIsRefreshing(true)
  else pages.setIsLoading(true)
  const result = yield* load({ limit, offset })
  if (result.kind === 'stale') return result // whoever signed out has left an empty list behind
  if (!isLast()) return { kind: 'stale' }

  try {
    if (result.kind !== 'ok') return result
    const { pagination } = 'data' in result ? result.data : result
    show(result as Extract<R, { kind: 'ok' }>, (list, items) => {
      const good = fitting(getChildType(list), items)
      if (refresh) list.replace(good)
      else list.push(...good)
    })
    // Only now: a refresh that fails must not make the next page start from the top again.
    pages.setOffset(offset + limit)
    pages.setIsEndOfFeed(pagination?.isEndOfFeed ?? false)
    pages.setTotalCount(pagination?.totalCount ?? 0)
    return result
  } finally {
    pages.setIsRefreshing(false)
    pages.setIsLoading(false)
  }
}
