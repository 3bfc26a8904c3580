import type { Result } from 'app/api/result'
import { flow, types } from 'mobx-state-tree'
import { FriendModel } from '../friends-store/friend'
import { ask, type Flow, type Stale } from '../helpers/ask'
import { replaceItems } from '../helpers/lists'
import { withEnvironment } from '../helpers/with-environment'
import { withRootStore } from '../helpers/with-root-store'

export const UserProfileScreenModel = types
  .model('UserProfileScreen', {
    key: types.identifier,
    userId: types.string,
    /** Mutual friends with the signed-in user. */
    mutualFriends: types.array(FriendModel),
  })
  .extend(withEnvironment)
  .extend(withRootStore)
  .actions((self) => ({
    fetchUserMutualFriends: flow(function* (): Flow<Result | Stale> {
      const result = yield* ask(self, (api) => api.getUserMutualFriends(self.userId))
      if (result.kind === 'ok') replaceItems(self.mutualFriends, result.mutualFriends)
      return result
    }),
  }))
