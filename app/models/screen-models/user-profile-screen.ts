import { types } from 'mobx-state-tree'

export const UserProfileScreenModel = types.model('UserProfileScreen', {
  key: types.identifier,
  userId: types.string,
})
