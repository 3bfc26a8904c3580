import type { Result } from 'app/api/result'
import { flow, type Instance, types } from 'mobx-state-tree'
import { ask, type Flow, type Stale } from '../helpers/ask'
import { filledString, safeArray, safeString } from '../helpers/fields'
import { replaceById } from '../helpers/lists'
import { withEnvironment } from '../helpers/with-environment'
import { withRootStore } from '../helpers/with-root-store'

const GroupMemberModel = types.model('GroupMember', {
  user_id: types.string,
  username: types.string,
  profilePicUrl: safeString(null),
})

const GroupModel = types.model('Group', {
  id: types.identifier,
  name: types.string,
  img_url: safeString(null),
  /** The group's conversation, also the key of its voice channel. */
  dmContextId: filledString(),
  members: safeArray(GroupMemberModel),
})

export const GroupStoreModel = types
  .model('GroupStore', { groups: types.map(GroupModel) })
  .extend(withEnvironment)
  .extend(withRootStore)
  .views((self) => ({
    getGroup: (groupId: string) => self.groups.get(groupId),
  }))
  .actions((self) => ({
    getUserGroups: flow(function* (): Flow {
      const result = yield* ask(self, (api) => api.getGroups())
      if (result.kind === 'ok') replaceById(self.groups, result.groups, 'id')
    }),
    acceptGroupInvite: flow(function* (inviteId: string): Flow<Result | Stale> {
      return yield* ask(self, (api) => api.acceptGroupInvite(inviteId))
    }),
    declineGroupInvite: flow(function* (inviteId: string): Flow<Result | Stale> {
      return yield* ask(self, (api) => api.declineGroupInvite(inviteId))
    }),
    clearUserData: () => self.groups.clear(),
  }))

export interface GroupStore extends Instance<typeof GroupStoreModel> {}
