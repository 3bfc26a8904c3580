import { types } from 'mobx-state-tree'

export const CommunityScreenModel = types.model('CommunityScreen', {
  key: types.identifier,
  communityId: types.string,
})
