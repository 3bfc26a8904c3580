import { firstFailure, type Result } from 'app/api/result'
import { cast, destroy, flow, getParent, type Instance, type IStateTreeNode, isAlive, types } from 'mobx-state-tree'
import { EventListModel, loadEvents } from '../event-store/event-list'
import { callApi, callApiLatest, type Flow, type Stale } from '../helpers/call-api'
import { safeArray, safeBoolean, safeString } from '../helpers/fields'
import { isValid, onlyValid, replaceItems } from '../helpers/lists'
import { loadPage, PaginationInfoModel, reloadForNews } from '../helpers/pagination'
import { loadUntilAnswered } from '../helpers/retry'
import { withEnvironment } from '../helpers/with-environment'
import { withRootStore } from '../helpers/with-root-store'
import { UserMediaModel } from '../records/user-media'
import { ActionButtonsModel, CommunityAchievementModel, CommunityModel, CommunityUsersModel } from './community'

/** The community's featured members, in groups. */
const CommunitySpotlightMembersModel = types.model('CommunitySpotlightMembers', {
  groupsWithUsers: safeArray(
    types.model({
      title: types.string,
      users: safeArray(
        types.model({
          user_id: types.string,
          title: safeString(),
          user: types.model({ username: types.string, profilePicUrl: safeString() }),
        }),
      ),
    }),
  ),
  allMembersVisible: safeBoolean(),
})

const pagesOf = (limit: number) => types.optional(PaginationInfoModel, { limit })

interface Loading {
  /** Starts again from the first page. */
  refresh?: boolean
}

/** State shared by a community's page, its tabs and the screens that it opens. */
export const CommunityScreenModel = types
  .model('CommunityScreen', {
    key: types.identifier,
    communityId: types.string,
    community: types.maybe(CommunityModel),
    communityMedia: types.array(UserMediaModel),
    communityMediaPagination: pagesOf(20),
    communityUsers: types.array(CommunityUsersModel),
    actionButtons: types.optional(ActionButtonsModel, {}),
    achievements: types.array(CommunityAchievementModel),
    spotlightMembers: types.optional(CommunitySpotlightMembersModel, {}),
    /** Whether the initial requests have ended, successfully or not. */
    loaded: false,
    ongoingEvents: EventListModel,
    ongoingEventsPagination: pagesOf(100),
    upcomingEvents: EventListModel,
    upcomingEventsPagination: pagesOf(100),
    pastEvents: EventListModel,
    pastEventsPagination: pagesOf(100),
    unpublishedEvents: EventListModel,
    unpublishedEventsPagination: pagesOf(100),
  })
  .extend(withEnvironment)
  .extend(withRootStore)
  .views((self) => ({
    get showAllCommunityMembers() {
      return Boolean(self.spotlightMembers.allMembersVisible)
    },
  }))
  .actions((self) => {
    type List = 'ongoingEvents' | 'upcomingEvents' | 'pastEvents' | 'unpublishedEvents'
    const fetchEvents = (endpoint: `fetchCommunity${Capitalize<List>}`, list: List, pages: `${List}Pagination`) =>
      flow(function* ({ refresh }: Loading = {}) {
        return yield* loadEvents(self, self[list], self[pages], {
          refresh,
          load: (api, page) => api[endpoint]({ community_id: self.communityId, ...page }),
        })
      })
    return {
      fetchOngoingEvents: fetchEvents('fetchCommunityOngoingEvents', 'ongoingEvents', 'ongoingEventsPagination'),
      fetchUpcomingEvents: fetchEvents('fetchCommunityUpcomingEvents', 'upcomingEvents', 'upcomingEventsPagination'),
      fetchPastEvents: fetchEvents('fetchCommunityPastEvents', 'pastEvents', 'pastEventsPagination'),
      fetchUnpublishedEvents: fetchEvents(
        'fetchCommunityUnpublishedEvents',
        'unpublishedEvents',
        'unpublishedEventsPagination',
      ),
    }
  })
  .actions((self) => ({
    fetchCommunity: flow(function* () {
      const result = yield* callApiLatest(self, 'community', (api) => api.fetchCommunity(self.communityId))
      if (result.kind === 'ok' && isValid(CommunityModel, result.community)) {
        const { communityStore } = self.rootStore
        const { id, userRole } = result.community
        self.community = cast(result.community)
        communityStore.addCommunity(result.community)
        // The user may have joined or left on another device.
        const isMember = Boolean(userRole) && userRole !== 'banned'
        if (communityStore.knowsUserCommunities && communityStore.hasJoinedCommunity(id) !== isMember)
          void communityStore.showMemberships()
      }
      return result
    }),
    fetchActionButtons: flow(function* () {
      const result = yield* callApiLatest(self, 'action buttons', (api) => api.fetchActionButtons(self.communityId))
      if (result.kind === 'ok' && isValid(ActionButtonsModel, result.actionButtons))
        self.actionButtons = cast(result.actionButtons)
      return result
    }),
    fetchCommunityAchievements: flow(function* () {
      const result = yield* callApiLatest(self, 'achievements', (api) =>
        api.fetchCommunityAchievements(self.communityId),
      )
      if (result.kind === 'ok') replaceItems(self.achievements, result.communityAchievements)
      return result
    }),
    fetchCommunitySpotlightUsers: flow(function* () {
      const result = yield* callApiLatest(self, 'spotlight', (api) => api.getSpotlightUsers(self.communityId))
      if (result.kind === 'ok' && isValid(CommunitySpotlightMembersModel, result.data))
        self.spotlightMembers = cast(result.data)
      return result
    }),
    fetchCommunityUsers: flow(function* () {
      const result = yield* callApiLatest(self, 'users', (api) => api.fetchCommunityUsers(self.communityId))
      if (result.kind === 'ok') replaceItems(self.communityUsers, result.communityUsers)
      return result
    }),
    /** Adds members who joined after the list was loaded. */
    searchCommunityUsers: flow(function* (text: string) {
      const result = yield* callApi(self, (api) => api.fetchCommunityUsers(self.communityId, text))
      if (result.kind !== 'ok') return result
      const known = new Set(self.communityUsers.map(({ user_id }) => user_id))
      const found = onlyValid(CommunityUsersModel, result.communityUsers)
      self.communityUsers.push(...found.filter(({ user_id }) => !known.has(user_id)))
      return result
    }),
    fetchCommunityMedia: flow(function* ({ refresh }: Loading = {}) {
      return yield* loadPage(self.communityMediaPagination, {
        refresh,
        load: (page) => callApi(self, (api) => api.fetchCommunityMedia({ community_id: self.communityId, ...page })),
        show: ({ data }, put) => put(self.communityMedia, data.media),
      })
    }),
    inviteFriendsToCommunity: (userIds: string[]): Promise<Result | Stale> =>
      self.rootStore.communityStore.inviteFriendsToCommunity(self.communityId, userIds),
    removeChild(child: IStateTreeNode) {
      if (getParent(child) === self.communityMedia) self.communityMediaPagination.removeOne()
      destroy(child)
    },
  }))
  .actions((self) => ({
    refreshCommunityScreen: flow(function* (): Flow {
      if (!self.communityId) return
      self.loaded = false
      const { communityStore } = self.rootStore
      yield Promise.allSettled([
        self.fetchCommunity(),
        loadUntilAnswered(self, 'action buttons', self.fetchActionButtons),
        loadUntilAnswered(self, 'permissions', () => communityStore.fetchCommunityPermissions(self.communityId)),
        loadUntilAnswered(self, 'achievements', self.fetchCommunityAchievements),
        loadUntilAnswered(self, 'spotlight', self.fetchCommunitySpotlightUsers),
      ])
      if (isAlive(self)) self.loaded = true
    }),
    refreshEvents: async (): Promise<Result | Stale | undefined> => {
      const refresh = { refresh: true }
      return firstFailure(
        await Promise.all([
          self.fetchPastEvents(refresh),
          self.fetchOngoingEvents(refresh),
          self.fetchUpcomingEvents(refresh),
          self.fetchUnpublishedEvents(refresh),
        ]),
      )
    },
    showNewMedia: () => reloadForNews(self.communityMediaPagination, self.fetchCommunityMedia),
  }))
  .actions((self) => ({
    afterAttach() {
      void self.refreshCommunityScreen()
    },
  }))

export interface CommunityScreen extends Instance<typeof CommunityScreenModel> {}
