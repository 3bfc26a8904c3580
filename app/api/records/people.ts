import type { ServerDate } from './common'

export interface UserProfileRecord {
  user_id: string
  username: string
  profilePicUrl: string | null
  about_text?: string
  store_url?: string | null
  store_url_verified?: boolean | number | string | null
  private?: boolean
  /** The viewer's relation to this user. */
  userSettings?: { blocked: boolean; muted: boolean }
  userVerified?: number
  dynamicLinkUrl?: string | null
}

export interface UserBadgeRecord {
  id: string
  display_name: string
  description: string
  short_description?: string | null
  img_url: string
  updated_at?: ServerDate
  created_at?: ServerDate
  /** Null when the badge isn't displayed. */
  order_index?: number | null
  added_on: string
  earned_count: number
}

export interface FriendRecord {
  id: string
  username: string
  profilePicUrl: string
  verified?: number | null
}

export interface FriendWithGamesRecord extends FriendRecord {
  games: string[]
}

export interface FriendRequestRecord {
  id: string
  /** The other user, for sender and receiver alike. */
  userId: string
  username: string
  profilePicUrl: string
  sentByCurrentUser: boolean
  createdAt: string
}

export interface UserFollowRecord {
  created_at?: ServerDate
  setting_name: string
  to_user_id: string
  user_id: string
}

/** A user found through the uploaded contacts. */
interface PossibleFriendRecord {
  id: string
  username: string
  first_name: string
  last_name?: string | null
  profilePicUrl?: string | null
  verified?: number | null
}

export interface ContactRecord {
  first_name?: string
  last_name?: string
  phone_number: string
  phone_country_code: string
  /** The contact has several numbers. */
  showNumber: boolean
}

export interface ContactMatches {
  possibleFriends: PossibleFriendRecord[]
  existingFriendNumbers: string[]
  pendingFriendNumbers: string[]
}

export interface UserStatusRecord {
  user_id: string
  status_state: 'online' | 'away'
  status_message: string
}

/** Another user, with the signed-in user's relation to them. */
export interface UserWithSocialInfoRecord {
  id?: string | null
  username?: string | null
  verified?: number | null
  profilePicUrl?: string | null
  isFriend?: boolean | null
  friendRequestSent?: boolean | null
  isFollowing?: boolean | null
  canAdd?: boolean | null
  canFollow?: boolean | null
  mutualFriends?: Partial<FriendRecord>[]
}
