import type { StoredEvent } from '../events'
import type { World } from '../world'
import type { Group } from './groups'
import { scoreOf } from './scores'
import type { StructureSeed } from './seeds'

const DAY = 86_400_000
const lengths = { day: DAY, week: 7 * DAY }

export interface Streak {
  current: number
  longest: number
  /** Something was scored since the current day or week began. */
  isTaken: boolean
  /** When the current day or week ends. */
  until: number
}

/** Days or weeks in a row, counted from the start of the event, in which the group has scored. */
export function streakOf(
  world: World,
  event: StoredEvent,
  { period = 'day' }: StructureSeed,
  { members }: Group,
): Streak {
  const { start_timestamp: start, end_timestamp: end } = event
  const length = lengths[period]
  const now = Math.min(Date.now(), end)
  const scoreAt = (time: number) => members.reduce((sum, member) => sum + scoreOf(world, event, member, time).score, 0)

  const streak = { current: 0, longest: 0, isTaken: false, until: Math.min(start + length, end) }
  let before = 0
  for (let from = start; from < now; from += length) {
    const score = scoreAt(Math.min(from + length, now))
    streak.isTaken = score > before
    streak.until = Math.min(from + length, end)
    const isOver = streak.until <= now
    if (streak.isTaken) streak.current++
    else if (isOver) streak.current = 0
    streak.longest = Math.max(streak.longest, streak.current)
    before = score
  }
  return streak
}
