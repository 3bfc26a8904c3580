import { type Instance, types } from 'mobx-state-tree'
import { filledNumber, filledString, safeString } from '../helpers/fields'

/** A user's profile, as shown on the profile page. */
export const UserProfileModel = types.model('UserProfile', {
  user_id: types.string,
  about_text: filledString(),
  store_url: types.maybeNull(types.string),
  store_url_verified: types.maybeNull(types.union(types.boolean, types.number, types.string)),
  private: types.optional(types.boolean, false, [undefined, null]),
  username: types.string,
  profilePicUrl: types.maybeNull(types.string),
  /** The signed-in user's settings for this one. */
  userSettings: types.maybeNull(types.model('Settings', { blocked: types.boolean, muted: types.boolean })),
  userVerified: filledNumber(),
  dynamicLinkUrl: safeString(null),
})

export interface UserProfile extends Instance<typeof UserProfileModel> {}
