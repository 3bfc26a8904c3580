import type { Api } from 'app/api/api'
import type { Pagination } from 'app/api/records/common'
import type { EventRecord } from 'app/api/records/events'
import type { Result } from 'app/api/result'
import { type Instance, types } from 'mobx-state-tree'
import { askedAt, callApi, type Flow, type Stale, type Store } from '../helpers/call-api'
import { loadPage, type PaginationInfo } from '../helpers/pagination'
import { type Event, EventModel } from './event'

/** References into the event store, which holds each event once. Deleted events drop out of the list. */
export const EventListModel = types.array(types.safeReference(EventModel, { acceptsUndefined: false }))

type Page = Result<{ data: { events?: EventRecord[]; pagination: Pagination } }>

interface Loading {
  refresh?: boolean
  load: (api: Api, page: { limit: number; offset: number }) => Promise<Page>
}

/** `loadPage` for event lists that other stores hold. */
export function* loadEvents(
  store: Store,
  list: Instance<typeof EventListModel>,
  pages: PaginationInfo,
  { refresh, load }: Loading,
): Flow<Page | Stale | undefined> {
  return yield* loadPage(pages, {
    refresh,
    load: (page) => callApi(store, (api) => load(api, page)),
    show(result, put) {
      const ids = store.rootStore.eventStore.addEvents(result.data.events, askedAt(result))
      put(list, ids as unknown as Event[]) // a reference accepts an id too
    },
  })
}
