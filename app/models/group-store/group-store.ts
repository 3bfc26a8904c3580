import { type Instance, types } from 'mobx-state-tree'
import { withEnvironment } from '../helpers/with-environment'
import { withRootStore } from '../helpers/with-root-store'

const GroupModel = types.model('Group', {
  id: types.identifier,
  name: types.string,
  /** The group's conversation, also the key of its voice channel. */
  dmContextId: types.string,
})

export const GroupStoreModel = types
  .model('GroupStore', { groups: types.map(GroupModel) })
  .extend(withEnvironment)
  .extend(withRootStore)
  .views((self) => ({
    getGroup: (groupId: string) => self.groups.get(groupId),
  }))

export interface GroupStore extends Instance<typeof GroupStoreModel> {}
