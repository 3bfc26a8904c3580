import type { ServerDate } from './common'

interface MatchFields {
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

export interface ValorantMatchHistoryRecord {
  history: ValorantMatchRecord[]
  filters?: { gameModes?: string[]; actNames?: { actName: string; actNameShort: string }[] }
}

interface GameStats {
  gamerName: string
  backgroundImgUrl: string
  avgKills: number
  avgDeaths: number
  avgAssists: number
}

/** Somebody's figures in a game that the app knows itself. */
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
