import { types } from 'mobx-state-tree'

export const GroupScreenModel = types.model('GroupScreen', {
  key: types.identifier,
  groupId: types.string,
})
