import type { ServerDate } from './common'

/** Games with built-in match pages. Golf has built-in pages for rounds; those of all other games are server-driven. */
export const GameTypes = {
  'valorant-id': 'valorant-id',
  'league-of-legends-id': 'league-of-legends-id',
} as const

export type MatchGame = keyof typeof GameTypes

export const isMatchGame = (id: string | null | undefined): id is MatchGame =>
  Object.keys(GameTypes).some((game) => game === id)

/** Names of ranks, weapons and characters by picture URL, since they are shown as pictures only. */
export interface NamedPictures {
  pictureNames?: Record<string, string>
}

interface MatchFields extends NamedPictures {
  gameMode: string
  rankIconUrl: string
  mapImgUrl: string
  kills: number
  deaths: number
  assists: number
  win: boolean
  ranked: boolean
  timestamp?: ServerDate
  game_id?: string | null
  matchDuration: string
}

export interface ValorantMatchRecord extends MatchFields {
  matchId: string
  rankChangeIconUrl?: string | null
  characterImgUrl: string
  score: number
  roundsWon: number
  roundsLost: number
  actName?: string | null
}

export interface LolMatchRecord extends MatchFields {
  matchId: number | string
  characterImgUrl?: string | null
  goldEarned?: number
  teamKills: number
  enemyTeamKills: number
}

export type UserMatchRecord = ValorantMatchRecord | LolMatchRecord

export interface ActRecord {
  actName: string
  actNameShort: string
}

export interface ValorantMatchHistoryRecord {
  history: ValorantMatchRecord[]
  filters?: { gameModes: string[]; actNames: ActRecord[] }
}

interface GameStats extends NamedPictures {
  gamerName: string
  backgroundImgUrl: string
  avgKills: number
  avgDeaths: number
  avgAssists: number
}

export interface ValorantStatsRecord extends GameStats {
  game_id: 'valorant-id'
  playerCardImgUrl: string | null
  rankImgUrl: string | null
  avgScore: number
  avgEcon: number
  ultsPerGame: number
  firstBloodCount: number
  aceCount: number
}

export interface LolStatsRecord extends GameStats {
  game_id: 'league-of-legends-id'
  rankImgUrl: string | null
  character1ImgUrl: string | null
  character2ImgUrl: string | null
  character3ImgUrl: string | null
  avgCreep: number
  totalTowerKills: number
  totalFirstBloods: number
  avgWardScore: number
  totalPentaKills: number
}

export interface ValorantSummaryRecord {
  topAgent?: { characterName: string; characterImgUrl: string; gameplayMillis: number }
  damageAccuracy?: {
    damageDummyImgUrl: string
    headshotCount: number
    bodyshotCount: number
    legshotCount: number
    /** Number of recent matches in which the hits were counted. */
    matchCount: number
  }
  topGameMode?: { gameModeImgUrl: string; gameMode: string; gameplayMillis: number }
}

export interface HighlightRecord {
  imgUrl: string
  value: number | string
}

export interface ScoreboardColumn {
  header: string
  /** The field of a player's row that this column shows. */
  field: string
  subField?: string
}

export interface ValorantPlayerRecord {
  puuid: string
  /** Missing for players who have no Tolva account, or hide it from the user. */
  user_id?: string | null
  username?: string | null
  profilePicUrl?: string | null
  gameName: string
  subheader?: string | null
  playerCard: {
    subheader?: string | null
    win: boolean
    characterImgUrl: string
    primaryGunImgUrl?: string | null
    secondaryGunImgUrl?: string | null
    castsPerRound: { imgUrl: string; value: number }[]
    highlights: HighlightRecord[]
  }
  scoreboard: {
    /** On the team of the user whose statistics these are. */
    usersTeam: boolean
    gameName: string
    characterName?: string | null
    avgScore: number
    kda: string
    econ: number
    plant: number
    defuse: number
  }
}

export interface ValorantScoreboardRecord extends NamedPictures {
  players: ValorantPlayerRecord[]
  scoreboardColumns: ScoreboardColumn[]
  /** Without it, the scoreboard counts as not loaded. */
  matchInfo?: { gameModeName: string; mapName: string; timestamp?: ServerDate }
}

export interface TimelineEvent {
  usersTeam: boolean
  timeSinceRoundStartMillis: number
  characterImgUrl: string
  gameName: string
  gunIconUrl?: string | null
  damage: number
  headshots: number
  bodyshots: number
  legshots: number
  damageDummyImgUrl?: string | null
  victimGameName: string
  victimCharacterImgUrl: string
  victimUsersTeam: boolean
}

export interface TimelineRound {
  /** Counted from 0. */
  roundNum: number
  roundOutcomeIconUrl: string
  roundOutcomeText: string
  playerTeamAvgLoadout: number
  otherTeamAvgLoadout: number
  eventLog: TimelineEvent[]
}

export interface ValorantTimelineRecord extends NamedPictures {
  timeline: TimelineRound[]
  matchInfo?: { gameModeName: string; mapName: string; mapImgUrl: string; timestamp?: ServerDate }
}

export type TeamColor = 'blue' | 'red'

export interface LolPlayerRecord {
  puuid: string
  username?: string | null
  user_id?: string | null
  userProfilePic?: string | null
  gameName: string
  subheader?: string | null
  playerCard: {
    subheader?: string | null
    won: boolean
    characterImgUrl?: string | null
    dragonSoulImgUrl?: string | null
    chosenElementImgUrl?: string | null
    spell1ImgUrl?: string | null
    spell2ImgUrl?: string | null
    keystoneRuneImgUrl?: string | null
    minions: number
    gold: number
    highlights: HighlightRecord[]
  }
  scoreboard: {
    teamColor: TeamColor
    champLevel: number
    username: string
    /** By slot; null is an empty one. */
    items: (string | null)[]
    kda: string
  }
}

export interface LolScoreboardRecord extends NamedPictures {
  players: LolPlayerRecord[]
  scoreboardColumns: ScoreboardColumn[]
  scoreboardSectionHeaders: { teamColor: string; gold: number; teamKda: string }[]
  matchInfo?: { gameMode: string; timestamp?: ServerDate }
}
