import { types } from 'mobx-state-tree'
import { safeBoolean } from '../helpers/fields'
import { UserBadgeModel } from '../records/user-badge'

const text = types.maybeNull(types.string)

/** An account elsewhere that can be linked to the user's own. */
export const ExternalAccountsModel = types.model('ExternalAccounts', {
  connected: types.boolean,
  external_provider: types.string,
  img_url: types.string,
  label: types.string,
  oauthUrl: types.string,
  saveTokensUrl: types.string,
})

/** Whether there are terms that the user has not accepted yet, and which. */
export const NewPolicyUpdateModel = types.model('NewPolicyUpdate', {
  newPolicyUpdate: types.boolean,
  version: types.string,
})

export const UserFields = {
  id: types.maybe(types.string),
  username: text,
  first_name: text,
  last_name: text,
  /** The national number, digits only. */
  phone_number: text,
  /** Without "+". */
  phone_country_code: text,
  birthday: types.maybe(types.Date),
  token: text,
  profilePictureUrl: text,
  admin: false,
  verified: types.optional(types.union(types.boolean, types.number), false),
  /** A picture on this device that waits to be uploaded. */
  uploadProfilePictureUri: text,
  /** The kind of the last refused phone code, for as long as it is shown. */
  checkPhoneError: text,
  /** The push token that the server knows this device by. */
  fcmToken: types.maybe(types.string),
  externalAccounts: types.array(ExternalAccountsModel),
  userBadges: types.array(UserBadgeModel),
  newPolicyUpdate: types.maybe(NewPolicyUpdateModel),
  /** Feedback was sent, and nobody has said thank you yet. */
  feedbackReceived: safeBoolean(),
}
