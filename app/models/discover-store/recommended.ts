import { type Instance, types } from 'mobx-state-tree'
import { safeBoolean, safeNumber, safeServerDate, safeString } from '../helpers/fields'
import { UserMediaModel } from '../records/user-media'

export const RecommendedUserModel = types
  .model('RecommendedPeople', {
    user_id: safeString(null),
    /** Higher is better. */
    score: safeNumber(),
    img_url: safeString(null),
    username: safeString(),
    bio: safeString(),
    verified: safeBoolean(),
    badgeImgUrls: types.array(types.string),
    canAdd: safeBoolean(),
    canFollow: safeBoolean(),
    mutualFriendCount: safeNumber(),
    /** Hidden or blocked by the user. The server leaves them out of the next list. */
    removed: false,
  })
  .actions((self) => ({
    setRemoved(removed = true) {
      self.removed = removed
    },
  }))
export interface RecommendedUser extends Instance<typeof RecommendedUserModel> {}

const RecommendedCommunityEventModel = types.model('RecommendedCommunityEvents', {
  event_id: safeString(),
  name: safeString(),
  start_timestamp: safeServerDate(),
  end_timestamp: safeServerDate(),
})

export const RecommendedCommunityModel = types.model('RecommendedCommunity', {
  community_id: safeString(),
  name: safeString(),
  img_url: safeString(),
  banner_img_url: safeString(),
  description: safeString(),
  bio: safeString(),
  /** Higher is better. */
  score: safeNumber(),
  membersCount: safeNumber(),
  postsCount: safeNumber(),
  eventsCount: safeNumber(),
  events: types.array(RecommendedCommunityEventModel),
  showMoreEvents: safeBoolean(),
})
export interface RecommendedCommunity extends Instance<typeof RecommendedCommunityModel> {}

export const RecommendedPostModel = UserMediaModel.named('RecommendedPostModel')

export const SearchHistoryObjectModel = types.model('SearchHistory', {
  id: types.identifier,
  /** "user", "event", "community" or "text". */
  object_type: safeString(),
  object_id: safeString(),
  text: safeString(),
  img_url: safeString(),
  verified: safeBoolean(),
  created_at: safeServerDate(),
})
export interface SearchHistoryObject extends Instance<typeof SearchHistoryObjectModel> {}
