import type { ServerDate } from './common'

export interface SearchHistoryRecord {
  id: string
  /** "user", "event", "community" or "text". */
  object_type?: string | null
  object_id?: string | null
  text?: string | null
  img_url?: string | null
  verified?: boolean | null
  created_at?: ServerDate
}

export interface SearchEventRecord {
  id: string
  name?: string | null
  details?: string | null
  event_type?: string | null
  img_url?: string | null
  start_timestamp?: ServerDate
  end_timestamp?: ServerDate
  location?: string | null
  game_id?: string | null
  gameName?: string | null
}

export interface SearchCommunityRecord {
  id: string
  name?: string | null
  description?: string | null
  img_url?: string | null
  friendCount?: number | null
}

export interface RecommendedUserRecord {
  user_id?: string | null
  /** Higher is better. */
  score?: number | null
  img_url?: string | null
  username?: string | null
  bio?: string | null
  verified?: boolean | null
  badgeImgUrls?: string[]
  canAdd?: boolean | null
  canFollow?: boolean | null
  mutualFriendCount?: number | null
}

export interface RecommendedCommunityRecord {
  community_id?: string | null
  name?: string | null
  img_url?: string | null
  banner_img_url?: string | null
  description?: string | null
  bio?: string | null
  score?: number | null
  membersCount?: number | null
  postsCount?: number | null
  eventsCount?: number | null
  events?: RecommendedCommunityEventRecord[]
  /** There are more events than these. */
  showMoreEvents?: boolean | null
}

interface RecommendedCommunityEventRecord {
  event_id?: string | null
  name?: string | null
  start_timestamp?: ServerDate
  end_timestamp?: ServerDate
}
