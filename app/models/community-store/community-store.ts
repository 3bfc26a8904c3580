import type { CommunityRecord } from 'app/api/records/communities'
import type { PenaltyType } from 'app/api/records/community-settings'
import type { Result } from 'app/api/result'
import { trackHeapEvent } from 'app/platform/telemetry/analytics'
import type { LoadState } from 'app/utils/load-state'
import { applySnapshot, flow, getSnapshot, type Instance, types } from 'mobx-state-tree'
import { callApi, callApiLatest, type Flow, okIfGone, okIfMade, orSignOut, type Stale, send } from '../helpers/call-api'
import { isValid, replaceItems } from '../helpers/lists'
import { resolveIdentifiers } from '../helpers/resolve-identifiers'
import { retry } from '../helpers/retry'
import { withEnvironment } from '../helpers/with-environment'
import { withRootStore } from '../helpers/with-root-store'
import { type Community, CommunityModel, type CommunityPermission, CommunityPermissionsModel } from './community'

/** Where in the app the user joined. */
export type CommunityJoinSource =
  | 'community-screen'
  | 'event-requirement'
  | 'event-represent-community'
  | 'home-screen-item'
  | 'community-invite-notification'
  | 'discover-recommended-community'

type Answer = Flow<Result | Stale>

export const CommunityStoreModel = types
  .model('CommunityStore', {
    /** In the server's order. */
    userCommunities: types.array(CommunityModel),
    /** Communities loaded for pages, events and games, by id. */
    communities: types.map(CommunityModel),
    /** Communities of the game requested last. */
    gameCommunities: types.array(CommunityModel),
    communityPermissions: types.map(CommunityPermissionsModel),
  })
  .volatile(() => ({
    /** State of `userCommunities`. */
    communitiesState: undefined as LoadState,
    /** Pending requests by id: several events may need the same community at once. */
    loading: new Map<string, Promise<Community | null>>(),
  }))
  .extend(withEnvironment)
  .extend(withRootStore)
  .views((self) => ({
    /** False until the list has loaded: before that, every community would look unjoined. */
    get knowsUserCommunities() {
      return self.communitiesState === 'done' || self.userCommunities.length > 0
    },
    communityById: (id?: string | null): Community | undefined =>
      self.userCommunities.find((community) => community.id === id),
    communitiesWithPermission: (permission: CommunityPermission): Community[] =>
      self.userCommunities.filter(({ permissions }) => permissions?.includes(permission)),
  }))
  .views((self) => ({
    hasJoinedCommunity: (id: string) => Boolean(self.communityById(id)),
    hasPermissionForCommunity: (id: string | null | undefined, permission: CommunityPermission) =>
      self.communityById(id)?.permissions?.includes(permission) ?? false,
  }))
  .actions((self) => ({
    /** Returns false after a failure. A loaded list stays as it is then, even if it is empty. */
    fetchUserCommunities: flow(function* (userId?: string): Flow<boolean> {
      const id = userId || self.rootStore.userStore.id
      if (!id) return true
      const isLoaded = () => self.communitiesState === 'done'
      if (!isLoaded()) self.communitiesState = 'pending'
      const result = yield* callApiLatest(self, 'own ones', (api) => api.fetchUserCommunities(id))
      if (result.kind === 'stale') return true
      if (!isLoaded()) self.communitiesState = result.kind === 'ok' ? 'done' : 'error'
      if (result.kind === 'ok') replaceItems(self.userCommunities, result.communities)
      return result.kind === 'ok'
    }),
    fetchGameCommunities: flow(function* (gameId: string): Flow<Result | Stale> {
      const result = yield* orSignOut(
        self,
        callApiLatest(self, 'of a game', (api) => api.fetchGameCommunities(gameId)),
      )
      if (result.kind === 'ok') replaceItems(self.gameCommunities, result.communities)
      return result
    }),
    addCommunity(community: CommunityRecord) {
      if (!isValid(CommunityModel, community)) return
      const known = self.communities.get(community.id)
      // Separate requests load these: a fresh record lacks them.
      const kept = known && { rules: getSnapshot(known.rules), min_age_status: known.min_age_status }
      self.communities.put({ ...kept, ...community })
    },
    /** Updates every copy of the community: in lists, on open pages and in the settings. */
    showChanges(community: CommunityRecord) {
      for (const copy of resolveIdentifiers(CommunityModel, self.rootStore, community.id)) copy.showChanges(community)
    },
    fetchCommunityPermissions: flow(function* (community_id: string): Answer {
      const result = yield* callApiLatest(self, `permissions ${community_id}`, (api) =>
        api.fetchCommunityPermissions(community_id),
      )
      if (result.kind === 'ok') self.communityPermissions.put({ community_id, permissions: result.permissions })
      return result
    }),
  }))
  .views((self) => {
    /** Pending requests by id: a check that renders often must not send one each time. */
    const asked = new Map<string, Promise<unknown>>()
    const askOnce = (id: string) => {
      if (!asked.has(id)) {
        asked.set(
          id,
          self.fetchCommunityPermissions(id).finally(() => asked.delete(id)),
        )
      }
    }
    return {
      /** False until the permissions have loaded, which re-renders observers. */
      checkCommunityPermissions(id: string | null | undefined, permission: CommunityPermission): boolean {
        if (!id) return false
        const known = self.communityPermissions.get(id)
        if (!known) queueMicrotask(() => askOnce(id)) // actions can't start during a render
        return known?.hasPermission(permission) ?? false
      },
    }
  })
  .actions((self) => ({
    loadCommunity: flow(function* (id: string): Flow<Community | null> {
      const result = yield* callApiLatest(self, id, (api) => api.fetchCommunity(id))
      if (result.kind === 'ok') self.addCommunity(result.community)
      return self.communities.get(id) ?? null
    }),
    /** Reloads `userCommunities`, with retries: until it succeeds, the user isn't recognised as a member. */
    async showMemberships(): Promise<void> {
      if (!(await self.fetchUserCommunities())) void retry(self, 'own ones', self.fetchUserCommunities)
    },
    /** The current membership according to the server; undefined without a response. */
    async askMembership(id: string): Promise<boolean | undefined> {
      return (await self.fetchUserCommunities()) ? self.hasJoinedCommunity(id) : undefined
    },
  }))
  .actions((self) => ({
    async getCommunity(id: string): Promise<Community | null> {
      const known = self.communities.get(id)
      if (known) return known
      const loading = self.loading.get(id) ?? self.loadCommunity(id).finally(() => self.loading.delete(id))
      self.loading.set(id, loading)
      return loading
    },
    addCommunities: (communities: CommunityRecord[]) => communities.forEach(self.addCommunity),
    joinCommunity: flow(function* (
      id: string,
      { code, source }: { code?: string; source: CommunityJoinSource },
    ): Answer {
      const joining = callApi(self, (api) => api.joinCommunity(id, code))
      const result = yield* orSignOut(
        self,
        okIfMade(self, joining, () => self.askMembership(id)),
      )
      if (result.kind !== 'ok') return result
      trackHeapEvent({ name: 'community-joined', payload: { source } })
      void self.showMemberships()
      return result
    }),
    acceptCommunityInvite: flow(function* (
      inviteId: string,
      { communityId, source }: { communityId: string; source: CommunityJoinSource },
    ): Answer {
      const accepting = callApi(self, (api) => api.respondToCommunityInvite(inviteId, true))
      const result = yield* okIfMade(self, accepting, () => self.askMembership(communityId))
      if (result.kind !== 'ok') return result
      trackHeapEvent({ name: 'community-joined', payload: { source } })
      yield self.showMemberships()
      return result
    }),
    declineCommunityInvite: (inviteId: string) =>
      send(okIfGone(callApi(self, (api) => api.respondToCommunityInvite(inviteId, false)))),
    leaveCommunity: flow(function* (id: string): Answer {
      const leaving = callApi(self, (api) => api.leaveCommunity(id))
      const result = yield* okIfMade(self, leaving, async () => (await self.askMembership(id)) === false)
      if (result.kind === 'ok') void self.showMemberships()
      return result
    }),
    inviteFriendsToCommunity: (id: string, userIds: string[]) =>
      send(callApi(self, (api) => api.inviteFriendsToCommunity(id, userIds))),
    inviteFriendsToEvent: (eventId: string, userIds: string[]) =>
      send(callApi(self, (api) => api.inviteFriendsToEvent(eventId, userIds))),
    submitCommunityCode: (id: string, code: string) => send(callApi(self, (api) => api.submitCommunityCode(id, code))),
    communityVerifyEmail: (id: string, email: string) =>
      send(callApi(self, (api) => api.communityVerifyEmail(id, email))),
    communityVerifyEmailCode: (id: string, code: string) =>
      send(callApi(self, (api) => api.communityVerifyEmailCode(id, code))),
    rejectTaggedMedia: (id: string, mediaId: string, penalty: PenaltyType) =>
      send(callApi(self, (api) => api.rejectCommunityTaggedMedia(id, mediaId, penalty))),
    loadForUser: (): Promise<void> => self.showMemberships(),
    clearUserData() {
      self.loading.clear()
      self.communitiesState = undefined
      applySnapshot(self, {})
    },
  }))

export interface CommunityStore extends Instance<typeof CommunityStoreModel> {}
