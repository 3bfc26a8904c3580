import type { Result } from 'app/api/result'
import { generalErrorAlert } from 'app/dialogs/alerts'
import { showFailure } from 'app/dialogs/show-failure'
import { flow, type Instance, isAlive, toGenerator, types } from 'mobx-state-tree'
import { untilShown } from '../friends-store/until-shown'
import type { Flow, Stale } from '../helpers/call-api'
import { safeArray, safeBoolean, safeNumber, safeString } from '../helpers/fields'
import { withEnvironment } from '../helpers/with-environment'
import { withRootStore } from '../helpers/with-root-store'

const person = { id: safeString(), username: safeString(), verified: safeNumber(), profilePicUrl: safeString() }

type Relation = Record<'isFriend' | 'friendRequestSent' | 'isFollowing' | 'canAdd' | 'canFollow', boolean | null>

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
    /** The current relation: the record's own fields are as old as the list that they came with. */
    get relation(): Relation {
      const { friendsStore } = self.rootStore
      const { id, canAdd, canFollow, isFriend, isFollowing } = self
      if (!id || friendsStore.friendsState !== 'done') return self
      return {
        isFriend: friendsStore.areFriends(id),
        friendRequestSent: friendsStore.alreadySentFriendRequest(id) ?? false,
        isFollowing: friendsStore.doesFollowUser(id),
        canAdd: canAdd || isFriend,
        canFollow: canFollow || isFollowing,
      }
    },
  }))
  .actions((self) => {
    /** Not optimistic: the relation changes after the server has confirmed it. */
    function* change(
      relation: 'friendRequestSent' | 'isFollowing',
      value: boolean,
      ask: () => Promise<Result | Stale>,
    ): Flow {
      const loading = relation === 'isFollowing' ? 'loadingFollow' : 'loadingAdd'
      self[loading] = true
      const result = yield* toGenerator(ask())
      if (result.kind !== 'ok') showFailure(result)
      if (!isAlive(self)) return // another search has begun
      if (result.kind === 'ok') {
        self[relation] = value
        yield untilShown(() => !isAlive(self) || self.relation[relation] === value)
      }
      if (isAlive(self)) self[loading] = false
    }
    const id = () => self.id ?? ''

    return {
      addUser: flow(function* (source: string): Flow {
        if (self.relation.isFriend) return
        const { friendsStore } = self.rootStore
        yield* change('friendRequestSent', true, () => friendsStore._sendFriendRequests([id()], { source }))
      }),
      cancelFriendRequest: flow(function* (): Flow {
        const { friendsStore } = self.rootStore
        const request = friendsStore.getFriendRequest(id())
        if (!request) return generalErrorAlert()
        yield* change('friendRequestSent', false, () => friendsStore.removeFriendRequest(request.id))
      }),
      followUser: flow(function* (source: string): Flow {
        yield* change('isFollowing', true, () => self.rootStore.friendsStore.followUser(id(), { source }))
      }),
      unfollowUser: flow(function* (): Flow {
        yield* change('isFollowing', false, () => self.rootStore.friendsStore.unfollowUser(id()))
      }),
    }
  })

export interface UserWithSocialInfo extends Instance<typeof UserWithSocialInfoModel> {}
