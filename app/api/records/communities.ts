import type { ServerDate } from './common'

export interface CommunityRecord {
  id: string
  name: string
  description: string
  img_url: string
  games?: string[]
  /** The viewer's permissions. */
  permissions?: string[]
  userCount?: number | null
  banner_img_url?: string | null
  bio?: string | null
  store_url?: string | null
  website_url?: string | null
  /** Only members see its content. */
  is_private?: number | null
  is_deactivated: number
  userRole?: string
  /** How to join a private community: "code" or "email". */
  entry_type?: string | null
  entry_code?: string | null
  /** Shown to non-members. */
  private_message?: string | null
  rules?: CommunityRuleRecord[]
  recommendedRules?: RecommendedRuleRecord[]
  min_age_requirement?: number | null
  min_age_status?: string | null
  dynamicLinkUrl?: string | null
}

export interface CommunityRuleRecord {
  id: string
  title: string
  description?: string | null
  img_url?: string | null
  community_id: string
  published: number
  order_index: number
  community_rules_recommended_id?: string | null
}

export interface RecommendedRuleRecord {
  id: string
  title: string
  description?: string | null
  slug: string
  img_url?: string | null
  priority: number
}

export interface CommunityBadgeRecord {
  id: string
  slug: string
  display_name: string
  description: string
  short_description?: string | null
  img_url: string
  earn_action: string
  earn_condition: string
  community_id: string
  game_id?: string | null
}

export interface CommunityAchievementRecord {
  title?: string
  subtitle?: string
  img_url?: string
}

export interface CommunityUserRecord {
  user_id: string
  username: string
  profilePicUrl: string
}

/** The action buttons of a community's page; disabled ones are left out. */
export interface ActionButtonsRecord {
  store?: { store_url?: string | null }
  website?: { website_url?: string | null }
  liveNow?: { twitchChannels: LiveChannelRecord[] }
  specialEvent?: { event_id?: string | null }
}

interface LiveChannelRecord {
  id: string
  user_id?: string | null
  channel_name: string
  twitch_user_id: string
  stream_status: string
  updated_at?: ServerDate
  created_at?: ServerDate
  username?: string | null
  profilePicUrl?: string | null
}

export interface SpotlightMembersRecord {
  groupsWithUsers?: {
    title: string
    users: { user_id: string; title: string; user: { username: string; profilePicUrl: string } }[]
  }[]
  allMembersVisible?: boolean
}
