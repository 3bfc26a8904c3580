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
