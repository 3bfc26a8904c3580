import type { Api } from 'app/api/api'
import type { Result } from 'app/api/result'
import type { LoadState } from 'app/utils/load-state'
import { applySnapshot, flow, type Instance, type IStateTreeNode, toGenerator, types } from 'mobx-state-tree'
import {
  callApi,
  callApiLatest,
  callApiOrSignOut,
  type Flow,
  invalidate,
  okIfGone,
  orSignOut,
  type Stale,
} from '../helpers/call-api'
import { replaceItems } from '../helpers/lists'
import { loadPage, PaginationInfoModel } from '../helpers/pagination'
import { loadUntilAnswered } from '../helpers/retry'
import { withEnvironment } from '../helpers/with-environment'
import { withRootStore } from '../helpers/with-root-store'
import {
  RecommendedCommunityModel,
  RecommendedPostModel,
  RecommendedUserModel,
  SearchHistoryObjectModel,
} from './recommended'
import { SearchesModel } from './search'

type PastSearch = Parameters<Api['postUserSearchHistory']>[0]

const unasked = {
  recommendedUsersState: undefined as LoadState,
  recommendedCommunitiesState: undefined as LoadState,
  searchHistoryState: undefined as LoadState,
}

export const DiscoverStoreModel = types
  .model('DiscoverStore', {
    searches: types.optional(SearchesModel, {}),
    searchHistory: types.array(SearchHistoryObjectModel),
    recommendedUsers: types.array(RecommendedUserModel),
    recommendedCommunities: types.array(RecommendedCommunityModel),
    recommendedPosts: types.array(RecommendedPostModel),
    recommendedPostsPagination: types.optional(PaginationInfoModel, { limit: 10 }),
  })
  .volatile(() => unasked)
  .extend(withEnvironment)
  .extend(withRootStore)
  .views((self) => ({
    /** The one search for people: "Add friends" and new messages by admin support use it, too. */
    get searchedUsers() {
      return self.searches.PEOPLE.found
    },
    searchUsers: (text?: string) => self.searches.PEOPLE.search(text),
  }))
  .actions((self) => {
    /** Loads a whole list. After a failure it stays as it was. */
    function* load<R extends Result>(
      list: 'recommendedUsers' | 'recommendedCommunities' | 'searchHistory',
      state: keyof typeof unasked,
      call: (api: Api) => Promise<R>,
      show: (result: Extract<R, { kind: 'ok' }>) => unknown,
    ): Flow<R | Stale> {
      self[state] = 'pending'
      const result = yield* orSignOut(self, callApiLatest(self, list, call))
      if (result.kind === 'stale') return result // a newer request sets the state
      if (result.kind === 'ok') show(result as Extract<R, { kind: 'ok' }>)
      self[state] = result.kind === 'ok' ? 'done' : 'error'
      return result
    }

    return {
      getRecommendedUsers: flow(() =>
        load(
          'recommendedUsers',
          'recommendedUsersState',
          (api) => api.getDiscoverRecommendedUsers(),
          ({ recommendedUsers }) => replaceItems(self.recommendedUsers, recommendedUsers),
        ),
      ),
      getRecommendedCommunities: flow(() =>
        load(
          'recommendedCommunities',
          'recommendedCommunitiesState',
          (api) => api.getDiscoverRecommendedCommunities(),
          ({ recommendedCommunities }) => replaceItems(self.recommendedCommunities, recommendedCommunities),
        ),
      ),
      getUserSearchHistory: flow(() =>
        load(
          'searchHistory',
          'searchHistoryState',
          (api) => api.getUserSearchHistory(),
          ({ searchHistory }) => replaceItems(self.searchHistory, searchHistory),
        ),
      ),
      /** The next page, or with `refresh` the first. */
      getRecommendedPosts: flow(function* (refresh = false) {
        return yield* loadPage(self.recommendedPostsPagination, {
          refresh,
          load: ({ limit, offset }) => callApiOrSignOut(self, (api) => api.getDiscoverRecommendedPosts(limit, offset)),
          show: ({ recommendedPosts }, put) => put(self.recommendedPosts, recommendedPosts),
        })
      }),
      /** Removes a post that was deleted, or whose author was blocked. */
      removeChild(child: IStateTreeNode) {
        self.recommendedPosts.remove(child as (typeof self.recommendedPosts)[number])
        self.recommendedPostsPagination.removeOne()
      },
      clearUserData() {
        applySnapshot(self, {})
        Object.assign(self, unasked)
      },
    }
  })
  .actions((self) => ({
    /** Removes a blocked user, whom the server leaves out from now on. */
    removePerson(userId: string): void {
      const { PEOPLE } = self.searches
      for (const user of PEOPLE.found.filter(({ id }) => id === userId)) PEOPLE.removeChild(user)
      for (const user of self.recommendedUsers) if (user.user_id === userId) user.setRemoved()
    },
    /** All but the posts: their feed loads them by itself. */
    getAllRecommended: flow(function* (): Flow<Result | Stale | undefined> {
      const results = yield* toGenerator(
        Promise.all([self.getRecommendedUsers(), self.getRecommendedCommunities(), self.getUserSearchHistory()]),
      )
      return results.find(({ kind }) => kind !== 'ok')
    }),
    hideRecommendedUser: flow(function* (userId: string) {
      const result = yield* callApi(self, (api) => api.hideDiscoverRecommendedUser(userId))
      if (result.kind !== 'ok') return result
      invalidate(self, 'recommendedUsers')
      if (self.recommendedUsersState === 'pending') void self.getRecommendedUsers()
      return result
    }),
    postUserSearchHistory: flow(function* (entry: PastSearch) {
      const result = yield* callApi(self, (api) => api.postUserSearchHistory(entry))
      if (result.kind === 'ok') void self.getUserSearchHistory()
      return result
    }),
    deleteUserSearchHistory: flow(function* (id: string) {
      const result = yield* okIfGone(callApi(self, (api) => api.deleteUserSearchHistory(id)))
      if (result.kind === 'ok') yield self.getUserSearchHistory()
      return result
    }),
  }))
  .actions((self) => ({
    /** `getAllRecommended` with retries, only of what has failed: the other cards stay in place. */
    showAllRecommended() {
      void loadUntilAnswered(self, 'people', self.getRecommendedUsers)
      void loadUntilAnswered(self, 'communities', self.getRecommendedCommunities)
      void loadUntilAnswered(self, 'search history', self.getUserSearchHistory)
    },
  }))
  .actions((self) => ({
    afterReturn() {
      if (self.recommendedUsersState) self.showAllRecommended()
    },
  }))

export interface DiscoverStore extends Instance<typeof DiscoverStoreModel> {}
