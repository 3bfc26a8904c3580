import type { ServerDate } from './common'

/** A challenge, a streak or a leaderboard of an event. */
export interface EventStructureRecord {
  id: string
  /** "challenge", "streak-challenge" or "leaderboard". */
  type: string
  how_many: number
  title: string
  sub_title: string
  img_url?: string | null
  actionHeaders?: Record<string, string>
  /** Type and participant: "leaderboard-team". */
  displayType?: string | null
  /** "day", "week", "month", "match" or "action"; empty for other types. */
  streak_period_type?: string | null
  results?: EventResultRecord[]
  myResult?: EventResultRecord | null
  is_locked?: boolean | null
  order_index?: number | null
  totalResultsCount?: number | null
  lastUpdatedAt?: ServerDate
  grouping_sub_leaderboard?: boolean | null
  start_timestamp_override?: ServerDate
  end_timestamp_override?: ServerDate
}

/** Progress of an action, or a leaderboard entry. */
export interface EventResultRecord {
  actionId?: string | null
  actionHeader?: string | null
  userCount?: number | null
  groupCount?: number | null
  userDisplayValue?: string | null
  groupDisplayValue?: string | null
  goal?: number | null
  completed?: boolean | null
  /** 0 means unranked. */
  position?: number | null
  value?: number | null
  displayValue?: string | null
  inRewardTier?: boolean | null
  isTied?: boolean | null
  gameName?: string | null
  profilePicUrl?: string | null
  user_id?: string | null
  username?: string | null
  actionCounts?: Record<string, number>
  groupId?: string | null
  groupName?: string | null
  members?: GroupResultMemberRecord[]
  currentStreak?: number | null
  longestStreak?: number | null
  actionTakenThisWindow?: boolean | null
  windowEndTimestamp?: ServerDate
}

export interface GroupResultMemberRecord {
  user_id: string
  username: string
  profilePicUrl: string
  gameName?: string | null
  value?: number | null
  displayValue?: string | null
  isLeader?: boolean | null
  inRewardTier?: boolean | null
  position?: number | null
}

export interface EventResultsRecord {
  structures?: EventStructureRecord[]
  results_state?: string | null
  isPullingStats?: boolean | null
  statsPullerUpdatedAtTimestamp?: ServerDate
}
