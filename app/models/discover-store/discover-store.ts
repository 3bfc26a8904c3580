import type { Result } from 'app/api/result'
import { applySnapshot, flow, type Instance, types } from 'mobx-state-tree'
import { askOrSignOut, type Flow, type Stale } from '../helpers/ask'
import { loadPage, PaginationInfoModel } from '../helpers/pagination'
import { withEnvironment } from '../helpers/with-environment'
import { withRootStore } from '../helpers/with-root-store'
import { UserWithSocialInfoModel } from '../records/user-with-social-info'

export const SearchUserModel = UserWithSocialInfoModel.named('SearchUser')

export const DiscoverStoreModel = types
  .model('DiscoverStore', {
    /** Results of the last search, shared by all pages that search for users. */
    searchedUsers: types.array(SearchUserModel),
    /** What they were found for. */
    searchedText: '',
    usersPagination: types.optional(PaginationInfoModel, { limit: 20 }),
  })
  .extend(withEnvironment)
  .extend(withRootStore)
  .actions((self) => ({
    /** Starts a new search, or without `refresh` loads the next page. */
    searchUsers: flow(function* (text: string, refresh = true): Flow<Result | Stale | undefined> {
      return yield* loadPage(self.usersPagination, {
        refresh,
        isSearch: true,
        load: ({ limit, offset }) => askOrSignOut(self, (api) => api.searchUsers(text, limit, offset)),
        show: ({ users }, put) => {
          put(self.searchedUsers, users)
          self.searchedText = text
        },
      })
    }),
    clearUserData() {
      applySnapshot(self, {})
    },
  }))

export interface DiscoverStore extends Instance<typeof DiscoverStoreModel> {}
