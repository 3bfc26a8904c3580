import type { Api } from 'app/api/api'
import type { Pagination } from 'app/api/records/common'
import type { Result } from 'app/api/result'
import type { LoadState } from 'app/utils/load-state'
import { flow, type IAnyModelType, type Instance, types } from 'mobx-state-tree'
import { callApiOrSignOut, type Flow, type Stale } from '../helpers/call-api'
import { safeNumber, safeServerDate, safeString } from '../helpers/fields'
import { loadPage, PaginationInfoModel } from '../helpers/pagination'
import { withEnvironment } from '../helpers/with-environment'
import { withRootStore } from '../helpers/with-root-store'
import { UserMediaModel } from '../records/user-media'
import { UserWithSocialInfoModel } from '../records/user-with-social-info'

type Answer = Result<{ pagination: Pagination | null }>

interface Kind<Item extends IAnyModelType, R extends Answer> {
  item: Item
  limit: number
  ask: (api: Api, text: string, limit: number, offset: number) => Promise<R>
  read: (answer: Extract<R, { kind: 'ok' }>) => Item['CreationType'][]
}

/** A search for one kind of object. Its results are kept together with the text that they are for. */
const searchFor = <Item extends IAnyModelType, R extends Answer>({ item, limit, ask, read }: Kind<Item, R>) =>
  types
    .model('Search', {
      text: '',
      found: types.array(item),
      pages: types.optional(PaginationInfoModel, { limit }),
    })
    .extend(withEnvironment)
    .extend(withRootStore)
    .views((self) => ({
      /** State of the first results for `text`: also "pending" while they are still those of another text. */
      stateFor(text: string): LoadState {
        if (self.text !== text.trim()) return 'pending'
        return self.found.length ? 'done' : self.pages.state
      },
    }))
    .actions((self) => ({
      /** The latest text wins, in whatever order responses arrive. Without a text, loads the next page. */
      search: flow(function* (typed?: string): Flow<Result | Stale | undefined> {
        const text = typed?.trim()
        if (text !== undefined && text !== self.text) {
          self.text = text
          self.found.clear()
          self.pages.setOffset(0)
          self.pages.setTotalCount(0)
        }
        return yield* loadPage<R>(self.pages, {
          refresh: text !== undefined,
          isSearch: true,
          load: (page) => callApiOrSignOut(self, (api) => ask(api, self.text, page.limit, page.offset)),
          show: (result, put) => put(self.found, read(result)),
        })
      }),
      /** Removes a result, such as a deleted post or a blocked user. */
      removeChild(child: Instance<Item>) {
        self.found.remove(child)
        self.pages.removeOne()
        self.pages.setTotalCount(Math.max(0, (self.pages.totalCount ?? 0) - 1))
      },
    }))

export const SearchUserModel = UserWithSocialInfoModel.named('SearchUser')
export interface SearchUser extends Instance<typeof SearchUserModel> {}

export const SearchEventModel = types.model('SearchEvent', {
  id: types.identifier,
  name: safeString(),
  details: safeString(),
  event_type: safeString(),
  img_url: safeString(),
  start_timestamp: safeServerDate(),
  end_timestamp: safeServerDate(),
  location: safeString(),
  game_id: safeString(),
  gameName: safeString(),
})
export interface SearchEvent extends Instance<typeof SearchEventModel> {}

export const SearchCommunityModel = types.model('SearchCommunity', {
  id: types.identifier,
  name: safeString(),
  description: safeString(),
  img_url: safeString(),
  friendCount: safeNumber(),
})
export interface SearchCommunity extends Instance<typeof SearchCommunityModel> {}

export const SearchMediaModel = UserMediaModel.named('SearchMedia')

const PeopleSearchModel = searchFor({
  item: SearchUserModel,
  limit: 20,
  ask: (api, ...page) => api.searchUsers(...page),
  read: ({ users }) => users,
})
const EventSearchModel = searchFor({
  item: SearchEventModel,
  limit: 20,
  ask: (api, ...page) => api.searchEvents(...page),
  read: ({ events }) => events,
})
const CommunitySearchModel = searchFor({
  item: SearchCommunityModel,
  limit: 20,
  ask: (api, ...page) => api.searchCommunities(...page),
  read: ({ communities }) => communities,
})
const MediaSearchModel = searchFor({
  item: SearchMediaModel,
  limit: 10,
  ask: (api, ...page) => api.searchMedia(...page),
  read: ({ media }) => media,
})

/** In the order of their results on the page. */
export const SearchesModel = types.model('Searches', {
  PEOPLE: types.optional(PeopleSearchModel, {}),
  COMMUNITIES: types.optional(CommunitySearchModel, {}),
  EVENTS: types.optional(EventSearchModel, {}),
  MEDIA: types.optional(MediaSearchModel, {}),
})
