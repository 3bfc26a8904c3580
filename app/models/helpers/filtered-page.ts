import type { Result } from 'app/api/result'
import type { Flow, Stale } from './call-api'
import { loadPage, type Page, type PagedList, type PaginationInfo } from './pagination'

/** Options for loading a filtered list. */
export interface FilteredLoading {
  /** Starts from the first page, which is the default. */
  refresh?: boolean
  /** The numbers of the chosen options, by filter. */
  filters?: Record<string, number[]>
}

/** Filters as JSON: those of the rows that a list holds, and those of its last request. */
const known = new WeakMap<PaginationInfo, { shown: string; asked: string; isFirstPage: boolean }>()

/**
 * `loadPage` for a filtered list. If the filters differ from those of the loaded rows, starts from the first page. Like
 * a refresh, this makes a pending page stale: rows of two lists must not mix.
 */
export function* loadFilteredPage<R extends Result<Page>>(
  pages: PaginationInfo,
  { filters = {}, refresh = true, show, ...list }: FilteredLoading & Omit<PagedList<R>, 'isSearch'>,
): Flow<R | Stale | undefined> {
  const chosen = JSON.stringify(filters)
  const last = known.get(pages)
  const isFirstPage = refresh || !pages.offset || chosen !== last?.shown
  const isLoading = Boolean(pages.isLoading || pages.isRefreshing)
  if (isLoading && chosen === last?.asked && (last.isFirstPage || !isFirstPage)) return

  known.set(pages, { shown: last?.shown ?? '', asked: chosen, isFirstPage })
  return yield* loadPage(pages, {
    ...list,
    refresh: isFirstPage,
    isSearch: isLoading,
    show(result, put) {
      known.set(pages, { shown: chosen, asked: chosen, isFirstPage })
      show(result, put)
    },
  })
}
