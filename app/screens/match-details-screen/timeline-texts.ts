import { clamp } from 'app/utils/numbers'

/** The height of a loadout's bar, from 18 to 90. */
export const getLoadoutHeight = (value: number) => clamp((value / 10_000) * 90, 18, 90)

const formatTime = (value: number) => String(value).padStart(2, '0')

/** "01:23"; whole hours are dropped. */
export function getRoundTime(millis: number) {
  const seconds = Math.floor(millis / 1000)
  return `${formatTime(Math.floor(seconds / 60) % 60)}:${formatTime(seconds % 60)}`
}
