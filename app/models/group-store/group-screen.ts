import type { UserMediaRecord } from 'app/api/records/posts'
import type { Result } from 'app/api/result'
import { when } from 'mobx'
import { destroy, flow, type Instance, type IStateTreeNode, types } from 'mobx-state-tree'
import { callApi, type Flow, type Stale } from '../helpers/call-api'
import { onlyValid } from '../helpers/lists'
import { loadPage, PaginationInfoModel, reloadForNews } from '../helpers/pagination'
import { withEnvironment } from '../helpers/with-environment'
import { withRootStore } from '../helpers/with-root-store'
import { type UserMedia, UserMediaModel } from '../records/user-media'
import { GroupPlaySessionModel } from './play-session'

const pages = types.optional(PaginationInfoModel, { limit: 7 })

interface Loading {
  /** Starts again from the first page. */
  refresh?: boolean
}

/** The lists of one open page of a group. */
export const GroupScreenModel = types
  .model('GroupScreen', {
    key: types.identifier,
    groupId: types.string,
    groupFeed: types.array(UserMediaModel),
    groupFeedPaginationInfo: pages,
    groupPlaySessions: types.array(GroupPlaySessionModel),
    groupPlaySessionsPaginationInfo: pages,
  })
  .volatile(() => ({ hasEnded: false }))
  .extend(withEnvironment)
  .extend(withRootStore)
  .views((self) => ({
    /** With ids, by which lists tell their entries apart. */
    get groupPlaySessionsData() {
      return self.groupPlaySessions.map((session) => ({ ...session, id: `${session.game_id} ${session.timestamp}` }))
    },
  }))
  .actions((self) => ({
    fetchGroupActivityFeed: flow(function* ({ refresh }: Loading = {}) {
      return yield* loadPage(self.groupFeedPaginationInfo, {
        refresh,
        load: ({ limit, offset }) => callApi(self, (api) => api.fetchGroupActivityFeed(self.groupId, limit, offset)),
        show: ({ data }, put) => put(self.groupFeed, data.feed),
      })
    }),
    /** The server sends all of them at once. */
    fetchGroupPlaySessions: flow(function* ({ refresh }: Loading = {}) {
      return yield* loadPage(self.groupPlaySessionsPaginationInfo, {
        refresh,
        *load() {
          const result = yield* callApi(self, (api) => api.fetchGroupPlaySessions(self.groupId))
          if (result.kind !== 'ok') return result
          return { kind: 'ok' as const, sessions: result.data, pagination: { isEndOfFeed: true } }
        },
        show: ({ sessions }, put) => put(self.groupPlaySessions, sessions),
      })
    }),
    /** The group was left or deleted on a page above: this page closes once it is visible again. */
    end() {
      self.hasEnded = true
    },
    removeChild(child: IStateTreeNode) {
      self.groupFeedPaginationInfo.removeOne()
      destroy(child)
      void self.rootStore.groupStore.getGroup(self.groupId)?.getGroupInfo()
    },
  }))
  .actions((self) => ({
    refreshGroupActivityFeed: () => reloadForNews(self.groupFeedPaginationInfo, self.fetchGroupActivityFeed),
    refreshGroupPlaySessions: () => reloadForNews(self.groupPlaySessionsPaginationInfo, self.fetchGroupPlaySessions),
    /** Adds new posts on top: whoever reads further down keeps their place. */
    showNewPosts: flow(function* (): Flow<Result | Stale> {
      const { groupFeedPaginationInfo: pages, groupFeed } = self
      yield when(() => !pages.isLoading && !pages.isRefreshing)
      const loaded = new Map<string, UserMediaRecord>()
      const isKnown = ({ id }: { id: string }) => groupFeed.some((post) => post.id === id)
      let isMoreLikely = true
      let isEnd = false
      for (let offset = 0; isMoreLikely; ) {
        const result = yield* callApi(self, (api) =>
          api.fetchGroupActivityFeed(self.groupId, pages.limit ?? undefined, offset),
        )
        if (result.kind !== 'ok') return result // adding only some would leave a gap that no later request fills
        const { feed, pagination } = result.data
        for (const post of onlyValid(UserMediaModel, feed)) loaded.set(post.id, post)
        offset += feed.length
        isEnd = pagination?.isEndOfFeed ?? !feed.length
        isMoreLikely = groupFeed.length > 0 && !isEnd && !feed.some(isKnown)
      }
      const posts = [...loaded.values()]
      const firstKnown = posts.findIndex(isKnown)
      if (firstKnown < 0) pages.setIsEndOfFeed(isEnd)
      groupFeed.unshift(...((firstKnown < 0 ? posts : posts.slice(0, firstKnown)) as unknown as UserMedia[]))
      // If posts were deleted elsewhere, older ones have moved up: the next page starts with them.
      const hasOlder = posts.slice(-1).some((post) => !isKnown(post))
      const reach = hasOlder ? groupFeed.length : groupFeed.findLastIndex(({ id }) => loaded.has(id)) + 1
      const deleted = groupFeed.slice(0, reach).filter(({ id }) => !loaded.has(id))
      pages.setOffset(groupFeed.length - deleted.length)
      void self.rootStore.groupStore.getGroup(self.groupId)?.getGroupInfo()
      return { kind: 'ok' }
    }),
  }))

export interface GroupScreen extends Instance<typeof GroupScreenModel> {}
