import type { Result } from 'app/api/result'
import { generalErrorAlert } from 'app/utils/alerts'
import { tellFailure } from 'app/utils/tell-failure'
import { flow, type Instance, types } from 'mobx-state-tree'
import type { Flow, Stale } from '../helpers/ask'
import { safeArray, safeBoolean, safeNumber, safeString } from '../helpers/fields'
import { withEnvironment } from '../helpers/with-environment'
import { withRootStore } from '../helpers/with-root-store'

const person = { id: safeString(), username: safeString(), verified: safeNumber(), profilePicUrl: safeString() }

/** Another user, with the signed-in user's relation to them. */
export const UserWithSocialInfoModel = types
  .model('UserWithSocialInfo', {
    ...person,
    isFriend: safeBoolean(),
    friendRequestSent: safeBoolean(),
    isFollowing: safeBoolean(),
    canAdd: safeBoolean(),
    canFollow: safeBoolean(),
    mutualFriends: safeArray(types.model('UserWithSocialInfoMutualFriend', person)),
    loadingAdd: safeBoolean(),
    loadingFollow: safeBoolean(),
  })
  .extend(withEnvironment)
  .extend(withRootStore)
  .views((self) => ({
    get loading() {
      return Boolean(self.loadingAdd || self.loadingFollow)
    },
  }))
  .actions((self) => {
    /** Not optimistic: updates the relation after the server has confirmed it. */
    function* change(
      relation: 'friendRequestSent' | 'isFollowing',
      value: boolean,
      ask: () => Promise<Result | Stale>,
    ): Flow {
      const loading = relation === 'isFollowing' ? 'loadingFollow' : 'loadingAdd'
      self[loading] = true
      const result: Result | Stale = yield ask()
      self[loading] = false
      if (result.kind === 'ok') self[relation] = value
      else tellFailure(result)
    }
    const id = () => self.id ?? ''

    return {
      addUser: flow(function* (source: string): Flow {
        if (self.isFriend) return
        const { friendsStore } = self.rootStore
        yield* change('friendRequestSent', true, () => friendsStore._sendFriendRequests([id()], { source }))
      }),
      cancelFriendRequest: flow(function* (): Flow {
        if (!self.friendRequestSent) return
        const { friendsStore } = self.rootStore
        const request = friendsStore.getFriendRequest(id())
        if (!request) return generalErrorAlert()
        yield* change('friendRequestSent', false, () => friendsStore.removeFriendRequest(request.id))
      }),
      followUser: flow(function* (source: string): Flow {
        if (self.isFollowing) return
        yield* change('isFollowing', true, () => self.rootStore.friendsStore.followUser(id(), { source }))
      }),
      unfollowUser: flow(function* (): Flow {
        if (!self.isFollowing) return
        yield* change('isFollowing', false, () => self.rootStore.friendsStore.unfollowUser(id()))
      }),
    }
  })

export interface UserWithSocialInfo extends Instance<typeof UserWithSocialInfoModel> {}
