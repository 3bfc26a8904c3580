import type { LolScoreboardRecord, ValorantScoreboardRecord } from 'app/api/records/match-stats'
import { formatDate } from 'app/dates/dates'

export type MatchInfo = ValorantScoreboardRecord['matchInfo'] | LolScoreboardRecord['matchInfo']

/** "Competitive Harbour (05/17/2026)" */
export function getMatchLabel(info: MatchInfo) {
  if (!info) return ''
  const names = 'mapName' in info ? [info.gameModeName, info.mapName] : 'gameMode' in info ? [info.gameMode] : []
  return [...names, info.timestamp && `(${formatDate(info.timestamp)})`].filter(Boolean).join(' ')
}
