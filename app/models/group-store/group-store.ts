import { type Instance, types } from 'mobx-state-tree'
import { safeArray, safeString } from '../helpers/fields'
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
  /** The group's conversation, also the key of its voice channel. */
  dmContextId: types.string,
  members: safeArray(GroupMemberModel),
})

export const GroupStoreModel = types
  .model('GroupStore', { groups: types.map(GroupModel) })
  .extend(withEnvironment)
  .extend(withRootStore)
  .views((self) => ({
    getGroup: (groupId: string) => self.groups.get(groupId),
  }))

export interface GroupStore extends Instance<typeof GroupStoreModel> {}
