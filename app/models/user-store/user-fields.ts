import { types } from 'mobx-state-tree'
import { safeBoolean } from '../helpers/fields'
import { UserBadgeModel } from '../records/user-badge'

const text = types.maybeNull(types.string)

/** An external account that can be linked. */
export const ExternalAccountsModel = types.model('ExternalAccounts', {
  connected: types.boolean,
  external_provider: types.string,
  img_url: types.string,
  label: types.string,
  oauthUrl: types.string,
  saveTokensUrl: types.string,
})

/** Whether there are new terms to accept, and which. */
export const NewPolicyUpdateModel = types.model('NewPolicyUpdate', {
  newPolicyUpdate: types.boolean,
  version: types.string,
})

export const UserFields = {
  id: types.maybe(types.string),
  username: text,
  first_name: text,
  last_name: text,
  /** National number, digits only. */
  phone_number: text,
  /** Without "+". */
  phone_country_code: text,
  birthday: types.maybe(types.Date),
  token: text,
  profilePictureUrl: text,
  admin: false,
  verified: types.optional(types.union(types.boolean, types.number), false),
  /** A local picture that is not uploaded yet. */
  uploadProfilePictureUri: text,
  /** Error kind of the last rejected phone code, while it is shown. */
  checkPhoneError: text,
  /** The device's push token. The server may not have it yet. */
  fcmToken: types.maybe(types.string),
  externalAccounts: types.array(ExternalAccountsModel),
  userBadges: types.array(UserBadgeModel),
  newPolicyUpdate: types.maybe(NewPolicyUpdateModel),
  /** Feedback was sent; the thank-you has not been shown yet. */
  feedbackReceived: safeBoolean(),
}
