/** The units of a countdown, largest first. */
export const CountdownUnits = ['DAYS', 'HOURS', 'MINUTES', 'SECONDS'] as const
export type CountdownUnit = (typeof CountdownUnits)[number]

export type CountdownTarget = Date | string | number | null

export interface CountdownValues {
  days: number
  hours: number
  minutes: number
  seconds: number
  /** The target has passed; the counts are the time since. */
  isPast: boolean
  /** Time until the displayed values change; null if they never do. */
  nextUpdateMs: number | null
}

const UNITS = {
  DAYS: { field: 'days', ms: 86_400_000 },
  HOURS: { field: 'hours', ms: 3_600_000 },
  MINUTES: { field: 'minutes', ms: 60_000 },
  SECONDS: { field: 'seconds', ms: 1000 },
} as const

export const NO_TIME = { days: 0, hours: 0, minutes: 0, seconds: 0 }

/** The time until or since `timestamp`, split into units. No timestamp means now; an invalid date gives zeros. */
export function getCountdownValuesForTimestamp(
  timestamp: CountdownTarget | undefined,
  onlyLargestUnit = true,
  maxUnit: CountdownUnit = 'DAYS',
): CountdownValues {
  const now = Date.now()
  const target = timestamp == null ? now : new Date(timestamp).getTime()
  if (Number.isNaN(target)) return { ...NO_TIME, isPast: false, nextUpdateMs: null }

  const isPast = target <= now
  const values = { ...NO_TIME }
  let rest = Math.abs(target - now)
  let shown: number = UNITS.SECONDS.ms
  for (const unit of CountdownUnits.slice(CountdownUnits.indexOf(maxUnit))) {
    const { field, ms } = UNITS[unit]
    values[field] = Math.floor(rest / ms)
    rest %= ms
    if (onlyLargestUnit && values[field] > 0) {
      shown = ms
      break
    }
  }
  // At an exact boundary the remainder is 0, and a timer of 0 would never be set.
  return { ...values, isPast, nextUpdateMs: isPast ? shown - rest : rest || 1 }
}
