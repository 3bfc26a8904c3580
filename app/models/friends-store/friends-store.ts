import { isUnanswered, type Result } from 'app/api/result'
import { trackHeapEvent } from 'app/platform/telemetry/analytics'
import { applySnapshot, flow, type Instance } from 'mobx-state-tree'
import { callApi, type Flow, okIfGone, okIfMade, orSignOut, type Stale } from '../helpers/call-api'
import { loadUntilAnswered } from '../helpers/retry'
import { gatherRequests, type Source } from './gather-requests'
import { SocialGraphModel } from './social-graph'

type Answer = Flow<Result | Stale>

/** All changes return the server's result, for the screen's `showFailure`. */
export const FriendsStoreModel = SocialGraphModel.named('FriendsStore')
  .actions((self) => ({
    _sendFriendRequests: flow(function* (userIds: string[], options?: Source): Answer {
      const result = yield* orSignOut(
        self,
        callApi(self, (api) => api.sendFriendRequests(userIds)),
      )
      if (result.kind === 'ok') trackHeapEvent({ name: 'friend-request-sent', payload: { source: options?.source } })
      if (result.kind === 'ok' || isUnanswered(result)) self.fetchFriendData()
      return result
    }),

    acceptFriendRequest: flow(function* (requestId: string): Answer {
      const sender = self.friendRequests.get(requestId)?.userId ?? ''
      const accepting = callApi(self, (api) => api.acceptFriendRequest(requestId))
      const areFriends = async () => {
        await self.getFriends()
        return self.areFriends(sender)
      }
      const result = yield* orSignOut(self, okIfMade(self, accepting, areFriends))
      self.fetchFriendData()
      if (result.kind === 'ok') trackHeapEvent('friend-request-accepted')
      return result
    }),
    declineFriendRequest: flow(function* (requestId: string): Answer {
      const result = yield* orSignOut(self, okIfGone(callApi(self, (api) => api.declineFriendRequest(requestId))))
      self.fetchFriendData()
      return result
    }),
    /** Cancels a request that the user sent. */
    removeFriendRequest: flow(function* (requestId: string): Answer {
      const result = yield* okIfGone(callApi(self, (api) => api.removeFriendRequest(requestId)))
      if (result.kind === 'ok' || isUnanswered(result)) void loadUntilAnswered(self, 'requests', self.getFriendRequests)
      return result
    }),
    /** Local only: removes a request that was settled elsewhere. */
    removeFriendRequestFromStore(requestId: string) {
      self.friendRequests.delete(requestId)
    },
    deleteFriend: flow(function* (userId: string): Answer {
      const result = yield* orSignOut(self, okIfGone(callApi(self, (api) => api.removeFriendship(userId))))
      self.fetchFriendData()
      return result
    }),

    followUser: flow(function* (userId: string, { source }: Source): Answer {
      const result = yield* callApi(self, (api) => api.followUser(userId))
      if (result.kind === 'ok') trackHeapEvent({ name: 'follow-user', payload: { source } })
      void loadUntilAnswered(self, 'follows', self.fetchUserFollows)
      return result
    }),
    unfollowUser: flow(function* (userId: string): Answer {
      const result = yield* okIfGone(callApi(self, (api) => api.unfollowUser(userId)))
      yield loadUntilAnswered(self, 'follows', self.fetchUserFollows)
      return result
    }),

    loadForUser: () => self.fetchFriendData(),
    clearUserData() {
      applySnapshot(self, {})
    },
  }))
  .actions((self) => ({ sendFriendRequests: gatherRequests(self, self._sendFriendRequests) }))

export interface FriendsStore extends Instance<typeof FriendsStoreModel> {}
