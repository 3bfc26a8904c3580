import { types } from 'mobx-state-tree'

export const ApplauseScreenModel = types.model('ApplauseScreen', {
  key: types.identifier,
  object_type: '',
  object_id: '',
})
