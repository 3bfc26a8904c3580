import { type Instance, types } from 'mobx-state-tree'
import { filledString, safeNumber, safeServerDate } from '../helpers/fields'

const person = {
  id: types.identifier,
  username: types.string,
  /** Nullable: one friend without a picture must not invalidate the whole list. */
  profilePicUrl: types.maybeNull(types.string),
}

export const FriendModel = types.model('Friend', { ...person, verified: safeNumber() })
export interface Friend extends Instance<typeof FriendModel> {}

export const FriendWithGamesModel = types.model('FriendWithGames', {
  ...person,
  /** Ids of the requested games that this friend plays. */
  games: types.array(types.string),
  verified: safeNumber(),
})
export interface FriendWithGames extends Instance<typeof FriendWithGamesModel> {}

export const FriendRequestModel = types.model('FriendRequest', {
  ...person,
  /** The other user, for sent and received requests alike. */
  userId: types.string,
  sentByCurrentUser: types.boolean,
  createdAt: types.Date,
})
export interface FriendRequest extends Instance<typeof FriendRequestModel> {}

export const UserFollowModel = types.model('UserFollow', {
  created_at: safeServerDate(),
  setting_name: types.string,
  to_user_id: types.string,
  user_id: types.string,
})

/** A user found through the uploaded contacts. */
export const PossibleFriendModel = types.model('PossibleFriend', {
  ...person,
  first_name: filledString(),
  last_name: types.maybeNull(types.string),
  verified: safeNumber(),
})
export interface PossibleFriend extends Instance<typeof PossibleFriendModel> {}
