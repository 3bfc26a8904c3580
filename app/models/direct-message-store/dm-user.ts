import { type Instance, types } from 'mobx-state-tree'
import { filledNumber, filledString } from '../helpers/fields'

/** A member of a conversation. */
export const DMUserModel = types.model('DMUser', {
  user_id: types.identifier,
  username: filledString(),
  profilePicUrl: filledString(),
  verified: filledNumber(),
})
export interface DMUser extends Instance<typeof DMUserModel> {}
