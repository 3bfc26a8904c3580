import { MOST_CONTACTS } from 'app/api/records/limits'
import type { ContactRecord } from 'app/api/records/people'
import type { Result } from 'app/api/result'
import { flow, type Instance, types } from 'mobx-state-tree'
import { callApi, callApiLatest, type Flow, orSignOut, type Stale, trackLatest } from '../helpers/call-api'
import { replaceById, replaceItems } from '../helpers/lists'
import { loadUntilAnswered } from '../helpers/retry'
import { withEnvironment } from '../helpers/with-environment'
import { withRootStore } from '../helpers/with-root-store'
import { FriendModel, FriendRequestModel, FriendWithGamesModel, PossibleFriendModel, UserFollowModel } from './friend'

/** Friends, requests and follows of the signed-in user. */
export const SocialGraphModel = types
  .model({
    friends: types.map(FriendModel),
    /** Result of the last request; undefined before the first one, and during a retry. */
    friendsState: types.maybe(types.enumeration(['done', 'error'])),
    /** Pending requests, sent and received. */
    friendRequests: types.map(FriendRequestModel),
    friendsWithGames: types.array(FriendWithGamesModel),
    friendsWithGamesState: types.maybe(types.enumeration(['pending', 'done', 'error'])),
    userFollows: types.array(UserFollowModel),
    possibleFriends: types.array(PossibleFriendModel),
    /** Phone numbers as uploaded. */
    existingFriendNumbers: types.array(types.string),
    pendingFriendNumbers: types.array(types.string),
  })
  .extend(withEnvironment)
  .extend(withRootStore)
  .views((self) => ({
    get hasFriends() {
      return self.friends.size > 0
    },
    /** False until the friends have loaded. Before, they look like strangers: nothing may offer to add them. */
    get knowsFriends() {
      return self.friendsState === 'done' || self.friends.size > 0
    },
    areFriends: (userId: string) => self.friends.has(userId),
    usernameForUserId: (userId: string) => self.friends.get(userId)?.username,
    getFriendRequest: (userId: string) =>
      [...self.friendRequests.values()].find((request) => request.userId === userId),
    /** That user has sent a request to the signed-in one. */
    hasPendingFriendRequest: (userId: string) =>
      [...self.friendRequests.values()].some((request) => request.userId === userId && !request.sentByCurrentUser),
    doesFollowUser: (userId: string) => self.userFollows.some((follow) => follow.to_user_id === userId),
  }))
  .views((self) => ({
    alreadySentFriendRequest: (userId: string) => self.getFriendRequest(userId)?.sentByCurrentUser,
  }))
  .actions((self) => ({
    getFriends: flow(function* (): Flow<Result | Stale> {
      if (self.friendsState === 'error') self.friendsState = undefined
      const result = yield* callApiLatest(self, 'friends', (api) => api.getFriends())
      if (result.kind === 'stale') return result
      if (self.friendsState !== 'done') self.friendsState = result.kind === 'ok' ? 'done' : 'error'
      if (result.kind !== 'ok') {
        yield self.rootStore.userStore.checkUnauthorized(result)
        return result
      }
      const friends = replaceById(self.friends, result.friends, 'id')
      self.rootStore.userStatusStore.addUsersToTrack(friends.map(({ id }) => id))
      return result
    }),
    getFriendRequests: flow(function* (): Flow<Result | Stale> {
      const result = yield* orSignOut(
        self,
        callApiLatest(self, 'requests', (api) => api.getFriendRequests()),
      )
      if (result.kind === 'ok') replaceById(self.friendRequests, result.friendRequests, 'id')
      return result
    }),
    fetchUserFollows: flow(function* (): Flow<Result | Stale> {
      const result = yield* callApiLatest(self, 'follows', (api) =>
        api.fetchUserFollows(self.rootStore.userStore.id ?? ''),
      )
      if (result.kind === 'ok') replaceItems(self.userFollows, result.userFollows)
      return result
    }),
    fetchFriendsWithGames: flow(function* (gameIds: string[]): Flow<Result | Stale> {
      self.friendsWithGamesState = 'pending'
      const result = yield* callApiLatest(self, 'friends with games', (api) => api.fetchFriendsWithGames(gameIds))
      if (result.kind === 'stale') return result
      if (result.kind === 'ok') replaceItems(self.friendsWithGames, result.friends)
      self.friendsWithGamesState = result.kind === 'ok' ? 'done' : 'error'
      return result
    }),
    fetchPossibleFriends: flow(function* (contacts: ContactRecord[]): Flow<Result | Stale> {
      const isNewest = trackLatest(self, 'contacts')
      const result = yield* callApi(self, (api) => api.uploadContacts(contacts.slice(0, MOST_CONTACTS)))
      if (result.kind !== 'ok' || !isNewest()) return result
      replaceItems(self.possibleFriends, result.possibleFriends)
      replaceItems(self.existingFriendNumbers, result.existingFriendNumbers)
      replaceItems(self.pendingFriendNumbers, result.pendingFriendNumbers)
      return result
    }),
  }))
  .actions((self) => ({
    /** Doesn't await the requests. Retries unanswered ones, as friends look like strangers until all have loaded. */
    fetchFriendData() {
      if (!self.rootStore.userStore.isLoggedIn) return // no id after a sign-out
      void loadUntilAnswered(self, 'friends', self.getFriends)
      void loadUntilAnswered(self, 'requests', self.getFriendRequests)
      void loadUntilAnswered(self, 'follows', self.fetchUserFollows)
    },
  }))

export interface SocialGraph extends Instance<typeof SocialGraphModel> {}
