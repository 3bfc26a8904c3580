import type { Pagination, ServerDate } from './common'
import type { ObjectType } from './object-types'
import type { UserWithSocialInfoRecord } from './people'
import type { ServerDrivenNode } from './server-driven-ui'
import type { TextEntityRecord } from './text-entities'

export interface ApplauseCounts {
  totalApplause?: number | null
  userApplause?: number | null
}

export interface EngagementRecord extends ApplauseCounts {
  object_id?: string | null
  object_type?: string | null
  commentCount?: number | null
  userCommentCount?: number | null
}

export type MediaType =
  'image' | 'video' | 'twitch-clip' | 'text' | 'match-details' | 'event-share' | 'permission-denied' | 'youtube'

export interface PosterRecord {
  /** Absent when the community itself posted. */
  user_id?: string
  community_id?: string
  name: string
  imgUrl: string
  verified?: boolean | number
}

export interface MediaTagRecord {
  id: string
  name: string
  img_url?: string
  approvalSate?: 'pending' | 'approved' | 'rejected'
  modUserId?: string
  modProfilePicUrl?: string
}

export type MediaTagKind = 'games' | 'users' | 'communities' | 'events'

interface EventShareRecord {
  id: string
  name?: string | null
  start_timestamp?: ServerDate
  end_timestamp?: ServerDate
  gameName?: string | null
  img_url?: string | null
}

export interface UserMediaRecord {
  id: string
  user_id?: string
  objectType?: 'user-media'
  engagementData?: EngagementRecord | null
  community_id?: string | null
  group_id?: string | null
  type?: MediaType | null
  /** Always present, possibly null: distinguishes posts from activities in feeds. */
  text: string | null
  text_entities?: TextEntityRecord[] | null
  media_url?: string | null
  commenting_disabled: number
  thumbnail_img_url?: string | null
  is_public: number
  archived: number
  updated_at?: ServerDate
  created_at?: ServerDate
  tags?: Partial<Record<MediaTagKind, MediaTagRecord[]>>
  flagged?: number | null
  poster: PosterRecord
  height_original?: number | null
  width_original?: number | null
  eventShare?: EventShareRecord | null
  serverDrivenUI?: ServerDrivenNode | null
  match_details_game_id?: string | null
  match_details_user_id?: string | null
  match_details_match_stats_id?: string | null
  twitch_broadcaster_id?: string | null
  twitch_broadcaster_name?: string | null
  youtube_channel_id?: string | null
  youtube_channel_name?: string | null
  youtube_iframe_url?: string | null
  youtube_original_url?: string | null
  youtube_clip_start_time_milli?: number | null
  youtube_clip_end_time_milli?: number | null
}

export interface MediaPage {
  media: UserMediaRecord[]
  pagination: Pagination
}

export type ActivityType =
  | 'event_badge_equipped'
  | 'new_friend'
  | 'joined_community'
  | 'created_team'
  | 'game_achievement'
  | 'badge_earned'
  | 'user_endorsement'
  | 'community_event'
  | 'event_joined'

/** A user's activity in a feed. */
export interface UserActivityRecord {
  id: string
  user_id?: string
  objectType?: 'user-activity'
  engagementData?: EngagementRecord | null
  type: ActivityType
  primary_id?: string
  secondary_id?: string | null
  json: {
    activityText?: string
    image?: string
    markdownText?: string
    entityText?: string
    entityIsVerified?: boolean
    entitySubText?: string | null
    footerText?: string
  }
  created_at?: ServerDate
  occurred_at?: string
  commenting_disabled: number
  is_public: number
}

export type FeedItemRecord = UserMediaRecord | UserActivityRecord

export interface CommentRecord {
  id: string
  user_id?: string | null
  object_type: ObjectType
  object_id: string
  parent_comment_id?: string | null
  comment: string
  text_entities?: TextEntityRecord[] | null
  archived: number
  commentor: { user_id?: string; community_id?: string; name: string; imgUrl?: string | null; verified?: number }
  totalApplause: number
  userApplause: number
  /** 1 for a comment, 2 for a reply. */
  depth: number
  created_at?: ServerDate
  disableReply?: boolean
  /** The idempotency key that the comment was sent with. */
  key?: string
  replies?: CommentRecord[]
  engagementData: EngagementRecord
}

export interface ApplauseListRecord extends ApplauseCounts {
  users: (UserWithSocialInfoRecord & { count?: number | null })[]
}

/** Preview of an external link for a new post. */
export interface ExternalMediaRecord {
  type: string
  videoUrl?: string | null
  imageUrl?: string | null
}
