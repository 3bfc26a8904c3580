import type { ReportPayload } from 'app/api/records/community-settings'
import { firstFailure, type Result } from 'app/api/result'
import {
  cast,
  destroy,
  flow,
  getParent,
  type IAnyType,
  type Instance,
  type IStateTreeNode,
  isAlive,
  toGenerator,
  types,
} from 'mobx-state-tree'
import { CommunityModel } from '../community-store/community'
import { EventListModel, loadEvents } from '../event-store/event-list'
import { FriendModel } from '../friends-store/friend'
import { MutualGameModel } from '../game-store/game'
import { callApi, callApiLatest, type Flow, invalidate, okIfGone, orSignOut, type Stale } from '../helpers/call-api'
import { isValid, replaceItems } from '../helpers/lists'
import { loadPage, PaginationInfoModel, reloadForNews } from '../helpers/pagination'
import { loadUntilAnswered } from '../helpers/retry'
import { withEnvironment } from '../helpers/with-environment'
import { withRootStore } from '../helpers/with-root-store'
import { FeedListItemModel } from '../records/feed-list-item'
import { UserBadgeModel } from '../records/user-badge'
import { UserMediaModel } from '../records/user-media'
import { UserProfileModel } from '../records/user-profile'
import { StatsCardUIModel } from '../server-driven-ui/stats-card'
import { UserStatModel } from '../user-stats-store/user-stat'

const pages = types.optional(PaginationInfoModel, { limit: 20 })

interface Loading {
  /** Starts again from the first page. */
  refresh?: boolean
}
type Answer = Flow<Result | Stale>

/** State shared by a user's page, its tabs and the screens that it opens. */
export const UserProfileScreenModel = types
  .model('UserProfileScreen', {
    key: types.identifier,
    userId: types.string,
    userProfile: types.maybe(UserProfileModel),
    /** Including badges that aren't displayed. */
    userBadges: types.array(UserBadgeModel),
    /** Posts and activities. */
    userActivities: types.array(FeedListItemModel),
    userActivitiesPagination: pages,
    userMedia: types.array(UserMediaModel),
    userMediaPagination: pages,
    userCommunities: types.array(CommunityModel),
    /** Mutual friends with the signed-in user. */
    mutualFriends: types.array(FriendModel),
    mutualGames: types.array(MutualGameModel),
    stats: types.array(UserStatModel),
    /** For games whose statistics are server-driven. */
    statsCards: types.array(StatsCardUIModel),
    ongoingEvents: EventListModel,
    ongoingEventsPagination: pages,
    upcomingEvents: EventListModel,
    upcomingEventsPagination: pages,
    pastEvents: EventListModel,
    pastEventsPagination: pages,
  })
  .volatile(() => ({ areBadgesLoaded: false }))
  .extend(withEnvironment)
  .extend(withRootStore)
  .views((self) => ({
    get isMyUserProfile(): boolean {
      return self.userId === self.rootStore.userStore.id
    },
    /** Only badges that are displayed. */
    get orderedBadges() {
      const displayed = self.userBadges.filter(({ order_index }) => order_index !== null)
      return displayed.sort((a, b) => Number(a.order_index) - Number(b.order_index))
    },
    get hasSentFriendRequest(): boolean {
      return Boolean(self.rootStore.friendsStore.alreadySentFriendRequest(self.userId))
    },
    get isFollowing(): boolean {
      return self.rootStore.friendsStore.doesFollowUser(self.userId)
    },
    get areFriends(): boolean {
      return self.rootStore.friendsStore.areFriends(self.userProfile?.user_id ?? '')
    },
  }))
  .views((self) => ({
    get isProfilePrivate() {
      return !self.isMyUserProfile && Boolean(self.userProfile?.private)
    },
    get isProfileVerified(): boolean {
      return Boolean(self.isMyUserProfile ? self.rootStore.userStore.verified : self.userProfile?.userVerified)
    },
  }))
  .views((self) => ({
    get canViewProfile() {
      return !self.isProfilePrivate || self.areFriends
    },
  }))
  .actions((self) => {
    type List = 'ongoingEvents' | 'upcomingEvents' | 'pastEvents'
    const fetchEvents = (endpoint: `fetch${Capitalize<List>}`, list: List, pages: `${List}Pagination`) =>
      flow(function* ({ refresh }: Loading = {}) {
        return yield* loadEvents(self, self[list], self[pages], {
          refresh,
          load: (api, page) => api[endpoint]({ user_id: self.userId, ...page }),
        })
      })
    return {
      fetchOngoingEvents: fetchEvents('fetchOngoingEvents', 'ongoingEvents', 'ongoingEventsPagination'),
      fetchUpcomingEvents: fetchEvents('fetchUpcomingEvents', 'upcomingEvents', 'upcomingEventsPagination'),
      fetchPastEvents: fetchEvents('fetchPastEvents', 'pastEvents', 'pastEventsPagination'),

      fetchUserActivities: flow(function* ({ refresh }: Loading = {}) {
        return yield* loadPage(self.userActivitiesPagination, {
          refresh,
          load: (page) => callApi(self, (api) => api.fetchUserActivities({ user_id: self.userId, ...page })),
          show: ({ data }, put) => put(self.userActivities, data.feed ?? []),
        })
      }),
      fetchUserMedia: flow(function* ({ refresh }: Loading = {}) {
        return yield* loadPage(self.userMediaPagination, {
          refresh,
          load: (page) => callApi(self, (api) => api.fetchUserMedia({ user_id: self.userId, ...page })),
          show: ({ data }, put) => put(self.userMedia, data.media ?? []),
        })
      }),
    }
  })
  .actions((self) => ({
    getUserProfile: flow(function* (): Answer {
      const result = yield* orSignOut(
        self,
        callApiLatest(self, 'profile', (api) => api.getUserProfile(self.userId)),
      )
      if (result.kind === 'not-found') self.userProfile = undefined
      if (result.kind !== 'ok') return result
      if (!isValid(UserProfileModel, result.userProfile)) return { kind: 'bad-data' }
      self.userProfile = cast(result.userProfile)
      void self.rootStore.userStatusStore.debounceFetchUserStatuses()
      return result
    }),
    getUserBadges: flow(function* (): Answer {
      const result = yield* callApiLatest(self, 'badges', (api) => api.getUserBadges(self.userId))
      if (result.kind === 'ok') {
        const inOrder = [...result.userBadges].sort((a, b) => (a.order_index ?? 0) - (b.order_index ?? 0))
        replaceItems(self.userBadges, inOrder)
        self.areBadgesLoaded = true
      }
      return result
    }),
    fetchUserMutualFriends: flow(function* (): Answer {
      const result = yield* callApiLatest(self, 'mutual friends', (api) => api.getUserMutualFriends(self.userId))
      if (result.kind === 'ok') replaceItems(self.mutualFriends, result.mutualFriends)
      return result
    }),
    fetchMutualGamesForUser: flow(function* (): Answer {
      const result = yield* callApiLatest(self, 'mutual games', (api) => api.getMutualGamesForUser(self.userId))
      if (result.kind === 'ok') replaceItems(self.mutualGames, result.games)
      return result
    }),
    fetchUserCommunities: flow(function* (): Answer {
      const result = yield* callApiLatest(self, 'communities', (api) => api.fetchUserCommunities(self.userId))
      if (result.kind === 'ok') replaceItems(self.userCommunities, result.communities)
      return result
    }),
    fetchUserStats: flow(function* (userId: string): Answer {
      const result = yield* callApiLatest(self, 'stats', (api) => api.fetchUserStats(userId))
      if (result.kind === 'ok') replaceItems(self.stats, result.stats)
      return result
    }),
    fetchStatsCardUI: flow(function* (userId: string): Answer {
      const result = yield* callApiLatest(self, 'stats cards', (api) => api.fetchStatsCardUI(userId))
      if (result.kind === 'ok') replaceItems(self.statsCards, result.statsCards)
      return result
    }),
  }))
  .actions((self) => {
    /** The profile may still be loading. */
    const shownId = () => self.userProfile?.user_id ?? self.userId
    const replaceById = (list: { id: string }[], record: { id: string }, type: IAnyType) => {
      const at = list.findIndex(({ id }) => id === record.id)
      if (at >= 0 && isValid(type, record)) list[at] = record
    }
    return {
      /** Everything else that the page shows outside of its tabs. */
      fetchProfileSecondary: flow(function* (): Flow {
        self.rootStore.friendsStore.fetchFriendData()
        yield Promise.all([
          self.fetchUserMutualFriends(),
          self.fetchMutualGamesForUser(),
          // These are retried: without a response, the page would say that there are none.
          loadUntilAnswered(self, 'communities', self.fetchUserCommunities),
          loadUntilAnswered(self, 'badges', self.getUserBadges),
        ])
      }),

      updateUserProfileAdditional: flow(function* (fields: { about_text: string; store_url: string }): Answer {
        const result = yield* orSignOut(
          self,
          callApi(self, (api) => api.updateUserProfileAdditional(fields)),
        )
        if (result.kind !== 'ok') return result
        if (self.userProfile) Object.assign(self.userProfile, fields)
        invalidate(self, 'profile')
        void self.getUserProfile()
        return result
      }),

      blockUser: flow(function* (): Answer {
        const result = yield* toGenerator(self.rootStore.reportStore.blockUser(shownId()))
        if (result.kind === 'stale' || !isAlive(self)) return result
        void loadUntilAnswered(self, 'profile', self.getUserProfile)
        self.rootStore.friendsStore.fetchFriendData()
        return result
      }),
      unblockUser: flow(function* (): Answer {
        const result = yield* okIfGone(callApi(self, (api) => api.unblockUser(shownId())))
        if (result.kind === 'stale') return result
        void loadUntilAnswered(self, 'profile', self.getUserProfile)
        // Open comment pages still lack what the other user wrote, or say that nothing is there.
        for (const page of self.rootStore.navigationStore.commentScreens.values()) {
          void loadUntilAnswered(page, 'object', page.fetchCommentsObject)
          void loadUntilAnswered(page, 'comments', page.fetchComments)
        }
        return result
      }),
      refreshEvents: async (): Promise<Result | Stale | undefined> => {
        const refresh = { refresh: true }
        return firstFailure(
          await Promise.all([
            self.fetchPastEvents(refresh),
            self.fetchOngoingEvents(refresh),
            self.fetchUpcomingEvents(refresh),
          ]),
        )
      },
      showNewActivities: () => reloadForNews(self.userActivitiesPagination, self.fetchUserActivities),

      reportUser: (report: ReportPayload): Promise<Result | Stale> =>
        self.rootStore.reportStore.reportUser(shownId(), report),
      reportMedia: (mediaId: string, report: ReportPayload): Promise<Result | Stale> =>
        self.rootStore.reportStore.reportMedia(mediaId, report),

      fetchUserMediaItem: flow(function* (mediaId: string): Answer {
        const result = yield* callApiLatest(self, mediaId, (api) => api.fetchUserMediaItem(mediaId))
        if (result.kind !== 'ok') return result
        const { media } = result
        if (media.archived) self.userMedia.replace(self.userMedia.filter(({ id }) => id !== media.id))
        else replaceById(self.userMedia, media, UserMediaModel)
        return result
      }),
      fetchUserActivityItem: flow(function* (activityId: string): Answer {
        const result = yield* callApiLatest(self, activityId, (api) => api.fetchUserActivityItem(activityId))
        if (result.kind === 'ok') replaceById(self.userActivities, result.activity, FeedListItemModel)
        return result
      }),
      removeChild(child: IStateTreeNode) {
        const isMedia = getParent(child) === self.userMedia
        ;(isMedia ? self.userMediaPagination : self.userActivitiesPagination).removeOne()
        destroy(child)
      },
    }
  })

export interface UserProfileScreen extends Instance<typeof UserProfileScreenModel> {}
