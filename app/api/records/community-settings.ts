import type { ServerDate } from './common'
import type { CommunityUserRecord } from './communities'
import type { CommentRecord, UserMediaRecord } from './posts'

export interface CommunityMemberRoleRecord extends CommunityUserRecord {
  role: string
}

export interface RoleAssignment {
  user_id: string
  role: string
}

export type PenaltyType = 'notify-user' | 'timeout' | 'kick' | 'ban'

export interface ReportPayload {
  category?: string
  sub_category?: string
  /** Written by the reporter. */
  message?: string
  game_id?: string
  community_id?: string
  /** The violated rule. */
  rule_id?: string
}

export interface CommunityReportRecord {
  id: string
  community_id?: string | null
  reported_user_id?: string | null
  reporter_user_id?: string | null
  media_id?: string | null
  comment_id?: string | null
  game_id?: string | null
  category?: string
  sub_category?: string | null
  message?: string | null
  /** The rule that was broken, according to the reporter. */
  rule_id?: string | null
  penalty_type?: string | null
  penalty_by_user_id?: string | null
  updated_at?: ServerDate
  created_at?: ServerDate
  reportedUser?: CommunityUserRecord | null
  reporterUser?: CommunityUserRecord | null
  media?: UserMediaRecord | null
  comment?: CommentRecord | null
  canRemove?: boolean | null
}

/** A post that waits for approval, or a report. */
export type ReviewActionRecord = UserMediaRecord | CommunityReportRecord

export interface ReviewCountsRecord {
  communityUserReportCount: number
  mediaCount: number
}

export interface CommunityLogRecord {
  id: string
  community_id: string
  user_id: string
  activity_type: string
  staff_user_id?: string | null
  media_id?: string | null
  community_user_report_id?: string | null
  to_role?: string | null
  from_role?: string | null
  created_at?: ServerDate
  updated_at?: ServerDate
  user?: CommunityUserRecord | null
  staffUser?: CommunityUserRecord | null
  communityUserReport?: CommunityReportRecord | null
}

/** A member, with the details that moderators see. */
export interface MemberOverviewRecord extends CommunityUserRecord {
  accountCreatedAt: string
  friendsCountRange: string
  communityPostCount: number
  violationsCount: number
  joinedCommunityAt?: string | null
  communityRole?: string | null
  timeoutUntil?: string | null
}

export interface ActionButtonSettings {
  store?: boolean
  website?: boolean
  twitch?: boolean
  event?: boolean
}

/** A member's channel, or one that the community's staff entered by name. */
export interface TwitchChannelRecord {
  id: string
  channel_name: string
  user_id?: string | null
  username?: string | null
  profilePicUrl?: string | null
}

/** A channel entered by hand, or linked by a member. */
export type StreamerAddition = { channel_name: string } | { twitch_channel_id: string }

export interface SpotlightGroupsRecord {
  spotlightGroups: Record<string, { title: string; visible: boolean }>
  allMembersVisible: boolean
}

export interface SpotlightPlacement {
  user_id: string
  spotlight_group: string
  order_index: number
  title: string
}

export interface SpotlightUserRecord extends SpotlightPlacement {
  id: string
  user: { username: string }
}
