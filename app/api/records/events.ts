import type { ServerDate } from './common'
import type { EventResultsRecord, EventStructureRecord } from './event-results'
import type { EventRewardRecord } from './event-rewards'
import type { CommentRecord, EngagementRecord } from './posts'

export interface EventRecord {
  id: string
  objectType?: 'event'
  engagementData?: EngagementRecord
  community_id?: string | null
  game_id?: string | null
  name: string
  event_type: string
  img_url: string
  spotlightMedia?: EventSpotlightMediaRecord[]
  details: string
  start_timestamp?: ServerDate
  end_timestamp?: ServerDate
  join_closes_at?: ServerDate
  eventJoinClosed?: boolean | null
  location?: string | null
  results_state?: string | null
  archived: number
  updated_at?: ServerDate
  created_at?: ServerDate
  hostName?: string | null
  hostImgUrl?: string | null
  hostVerified?: boolean | null
  typeText?: string | null
  is_featured?: number | null
  finalized_at?: string | null
  /** "upcoming", "ongoing", "completed" or "ended". */
  eventState?: string | null
  hasRewardsRequiringAction?: boolean | null
  pendingFullTeam?: boolean | null
  gameName?: string | null
  hasUserSaved?: boolean | null
  hasUserJoined?: boolean | null
  howToWin?: HowToWinRecord[]
  requirements?: EventRequirementRecord[]
  rewards?: EventRewardRecord[]
  topComment?: CommentRecord | null
  published?: number | null
  structures?: EventStructureRecord[]
  dynamicLinkUrl?: string | null
  results?: EventResultsRecord | null
}

interface EventSpotlightMediaRecord {
  id: string
  type: 'video' | 'image'
  media_url?: string | null
  thumbnail_img_url?: string | null
  width_original?: number | null
  height_original?: number | null
}

export interface HowToWinRecord {
  /** The id of the structure that it explains. */
  id: string
  event_id: string
  type: string
  title?: string | null
  sub_title?: string | null
  how_many: number
  img_url?: string | null
  updated_at?: ServerDate
  created_at?: ServerDate
  gameSettings?: Record<string, string>
  grouping_event_requirement_id?: string | null
}

export interface EventRequirementRecord {
  id: string
  event_id: string
  game_id?: string | null
  community_id?: string | null
  user_id?: string | null
  /** "game", "community", "follow-user", "full-team", "represent-community", "verified-age" or "public-team". */
  type: string
  min_skill_level?: number | null
  max_skill_level?: number | null
  updated_at?: ServerDate
  created_at?: ServerDate
  title?: string | null
  sub_title?: string | null
  img_url?: string | null
  team_size?: number | null
  teamMemberCount?: number | null
  /** "unfulfilled", "pending", "fulfilled" or "unfulfillable". */
  status?: string | null
  min_age?: number | null
  groupId?: string | null
}

export interface RepresentCommunityOptionRecord {
  community_id?: string | null
  name?: string | null
  img_url?: string | null
  isMember?: boolean | null
  isSelected?: boolean | null
}

export interface PublicTeamOptionRecord {
  id?: string | null
  name?: string | null
  img_url?: string | null
  isSelected?: boolean | null
}

export interface EventsTabRecord {
  userEvents: EventRecord[]
  featuredEvents: EventRecord[]
  recommendedEvents: EventRecord[]
  hasMoreUserEvents: boolean
  myEventsTitle: string
}
