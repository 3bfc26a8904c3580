import type { ServerDate } from './common'

/** Time for everyone in a found group to accept it. The app shows the countdown; the server disbands the group. */
export const SECONDS_TO_ACCEPT = 50

export interface LFGOptionRecord {
  label: string
  value: boolean
  count?: number
  /** "multi" or "exclusive". */
  type?: string
  roleSet?: string
  mapSet?: string
  order?: number
  matchTypeSet?: string
  isMatchTypeSet?: boolean
  role?: string
  maxCharacterSelect?: number
  minCharacterSelect?: number
  imgUrl?: string
}

type Options = Record<string, LFGOptionRecord>

/** A game's matchmaking preferences, with the user's current values. */
export interface GamePreferencesRecord {
  matchTypes?: Options
  mapSets?: Record<string, { maps: Options }>
  roleSets?: Record<string, { teamSize: number; roles: Options }>
  matchTypeSets?: Options
  characters?: Options
}

/** Preference keys chosen by a lobby member. */
export interface MemberPreferences {
  roles?: string[]
  characters?: string[]
  maps?: string[]
}

/** Preference keys for one search. */
export interface LFGPreferenceChoices extends MemberPreferences {
  matchTypes?: string[]
}

export type LFGEventStatus =
  | 'accepted'
  | 'pending'
  | 'accept-pending'
  | 'accepted-waiting'
  | 'afk'
  | 'waiting-lobby-roles'
  | 'pending-role'
  | 'afk-lobby'
  | 'cancelled'
  | 'pending-lobby-accept'

export interface LFGEventRecord {
  id: string
  game_id: string
  lead_user_id: string
  lfg_matchup_id?: string | null
  game_preferences: LFGPreferenceChoices
  stats_metadata?: UserGameStatsRecord | null
  status: LFGEventStatus
  skill_level: number
  role?: string | null
  character_key?: string | null
  created_at?: ServerDate
  updated_at?: ServerDate
  matchup?: LFGMatchupRecord
  lead_user?: LFGUserRecord
}

/** A match of players that is being formed. */
interface LFGMatchupRecord {
  id: string
  game_id: string
  preferences?: LFGPreferenceChoices
  status: 'accepted' | 'pending' | 'accept-pending' | 'waiting-lobby-roles' | 'merged'
  created_at?: ServerDate
  updated_at?: ServerDate
  lfgEvents?: LFGEventRecord[]
}

interface LFGUserRecord {
  id: string
  username: string
  profilePicUrl: string
  gamertag?: string
}

export interface UserGameStatsRecord {
  rankText?: string
  iconUrl?: string
  stats?: Record<string, UserGameStatRecord>
  skillSet?: { maxSkill: number | null; minSkill: number | null; skillLevel: number }
}

interface UserGameStatRecord {
  key: string
  label: string
  value: number | string
  roles?: string[]
  order?: number
}

export interface UnlockLFGProgressRecord {
  showLfg?: boolean | null
  unlockLfgProgress?: number | null
}
