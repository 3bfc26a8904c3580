import type { Pagination } from './common'
import type { MatchFilters, MatchHistoryRowRecord, MiniStatCardRecord } from './server-driven-ui'

export interface GolfHistoryRecord {
  highlightsTitle?: string | null
  highlights?: MiniStatCardRecord[]
  history?: MatchHistoryRowRecord[]
  filters?: MatchFilters
  pagination: Pagination | null
}

export interface GolfHole {
  text?: string | null
  /** "arrowUp", "arrowDown" */
  leftIcon?: string | null
  rightIcon?: string | null
  /** "eagle", "birdie", "bogey", "doubleBogey" */
  symbol?: string | null
}

export type GolfText = string | { text?: string | null; color?: string | null }

export interface GolfStatCard {
  title?: { text?: string | null; leftImage?: string | null; rightImage?: string | null } | null
  image?: string | null
  stats: { stat?: GolfText | null; label?: GolfText | null }[]
}

export interface GolfScorecard {
  scorecardId: string
  statCard?: GolfStatCard | null
  position?: number | null
  displayPosition?: string | null
  /** Empty for players who have no Tolva account, or hide it from the user. */
  tolvaUserID?: string | null
  tolvaID?: string | null
  gameName?: string | null
  totalScore?: string | null
  scores?: {
    /** By hole number. */
    holes: Record<string, GolfHole>
    scoreOut?: string | null
    scoreIn?: string | null
    tot?: string | null
    skins?: string | null
  } | null
}

export type GolfCell =
  string | { text?: string | null; tx?: string | null; leftIcon?: string | null; rightIcon?: string | null }

export interface GolfRoundStats {
  navBarSubtitle?: string | null
  header?: { title?: string | null; subtitle?: string | null; image?: string | null } | null
  roundStatResults: GolfCell[][]
  scoring: GolfCell[][]
  courseCondition: GolfCell[][]
}

export interface GolfRoundRecord {
  users_stats_pga_2k23_id?: string | null
  scoreboard?: {
    navBarSubtitle?: string | null
    scorecards: GolfScorecard[]
    selectedScorecardId?: string | null
  } | null
  roundStats?: GolfRoundStats | null
}
