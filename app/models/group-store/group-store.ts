import type { Result } from 'app/api/result'
import type { LoadState } from 'app/utils/use-loading'
import { flow, type Instance, types } from 'mobx-state-tree'
import { askLatest, type Flow, type Stale } from '../helpers/ask'
import { change } from '../helpers/change'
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
  .volatile(() => ({ groupsState: undefined as LoadState }))
  .views((self) => ({
    get groupsArr() {
      return [...self.groups.values()]
    },
    getGroup: (groupId: string) => self.groups.get(groupId),
  }))
  .actions((self) => ({
    getUserGroups: flow(function* (): Flow {
      if (self.groupsState !== 'done') self.groupsState = 'pending'
      const result = yield* askLatest(self, 'groups', (api) => api.getGroups())
      if (result.kind === 'stale') return
      self.groupsState = result.kind === 'ok' ? 'done' : 'error'
      if (result.kind === 'ok') replaceById(self.groups, result.groups, 'id')
    }),
  }))
  .actions((self) => ({
    sendGroupInvites: flow(function* (groupId: string, userIds: string[]): Flow<Result | Stale> {
      return yield* change(self, (api) => api.sendGroupInvites(groupId, userIds), 'repeat')
    }),
    acceptGroupInvite: flow(function* (inviteId: string): Flow<Result | Stale> {
      const { size } = self.groups
      return yield* change(
        self,
        (api) => api.acceptGroupInvite(inviteId),
        async () => {
          await self.getUserGroups()
          return self.groups.size > size
        },
      )
    }),
    declineGroupInvite: flow(function* (inviteId: string): Flow<Result | Stale> {
      return yield* change(self, (api) => api.declineGroupInvite(inviteId), 'delete')
    }),
    clearUserData() {
      self.groups.clear()
      self.groupsState = undefined
    },
  }))
  .actions((self) => ({
    loadForUser: () => self.getUserGroups(),
  }))

export interface GroupStore extends Instance<typeof GroupStoreModel> {}
