import { translate } from 'app/i18n/translate'

/** "7", "1.2K", "25.9M": cut, never rounded up. */
export function formatEngagementStats(count: number) {
  if (count < 1000) return String(count)
  if (count < 1_000_000) return translate('engagementStats.statThousands', { count: Math.floor(count / 100) / 10 })
  return translate('engagementStats.statMillions', { count: Math.floor(count / 100_000) / 10 })
}
