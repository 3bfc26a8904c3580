import type { LFGMemberEvent, UserGameStat } from 'app/models/records/lfg-event'
import { formatNumber } from 'app/utils/numbers'

/** Statistics for the player's role in this group, or all if there are none for it. */
export function getPlayerStats({ role, stats_metadata }: Pick<LFGMemberEvent, 'role' | 'stats_metadata'>) {
  const all = [...(stats_metadata?.stats?.values() ?? [])]
  const ofRole = all.filter(({ roles }) => roles?.includes(role ?? ''))
  const shown = ofRole.length ? ofRole : all
  const place = ({ order }: UserGameStat) => order ?? shown.length - 1
  return shown.sort((one, other) => place(one) - place(other))
}

/** "1,235", "7", "2.50" */
export function formatStat(value: number | string) {
  if (typeof value === 'string') return value
  if (value > 10) return formatNumber(Math.round(value))
  return Number.isInteger(value) ? String(value) : value.toFixed(2)
}
