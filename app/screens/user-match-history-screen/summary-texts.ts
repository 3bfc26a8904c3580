import type { ValorantSummaryRecord } from 'app/api/records/match-stats'
import { translate } from 'app/i18n/translate'

/** "1hrs 30Min" */
export function getPlayTime(millis = 0) {
  const minutes = Math.round(millis / 60_000)
  return translate('userMatchHistory.playTime', { hours: Math.floor(minutes / 60), minutes: minutes % 60 })
}

/** Percentages of hits to the head, body and legs. */
export function getHitShares(hits: ValorantSummaryRecord['damageAccuracy']) {
  const counts = [hits?.headshotCount ?? 0, hits?.bodyshotCount ?? 0, hits?.legshotCount ?? 0]
  const total = counts.reduce((sum, count) => sum + count, 0) || 1
  return counts.map((count) => `${((count / total) * 100).toFixed(1)}%`)
}
