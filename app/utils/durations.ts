const HOUR = 3600
const DAY = 24 * HOUR

type Unit = 'HOURS' | 'MINUTES' | 'SECONDS'

/** "1:02:03": the time between two moments in milliseconds, without whole days. */
export function durationFromTimestamps(start: number, end: number, { maxUnit = 'HOURS' }: { maxUnit?: Unit } = {}) {
  const seconds = (end - start) / 1000
  const rest = seconds - Math.floor(seconds / DAY) * DAY
  const twoDigits = (value: number) => String(Math.floor(value)).padStart(2, '0')
  return [
    maxUnit === 'HOURS' && String(Math.floor(rest / HOUR)),
    maxUnit !== 'SECONDS' && twoDigits((rest % HOUR) / 60),
    twoDigits(rest % 60),
  ]
    .filter((part) => part !== false)
    .join(':')
}

/** A video's position and length, both with hours if it is that long. */
export function videoTimestamps(current: number, total: number) {
  const maxUnit = total >= HOUR ? 'HOURS' : 'MINUTES'
  return {
    currentTimestamp: durationFromTimestamps(0, current * 1000, { maxUnit }),
    endTimestamp: durationFromTimestamps(0, total * 1000, { maxUnit }),
  }
}
