import { participants } from '../event-entries'
import type { StoredEvent } from '../events'
import { onDeletion, stateSlice, type World } from '../world'
import { alone, type Group, groupsIn } from './groups'
import { type Score, scoreOf } from './scores'
import { contestSeeds, type StructureSeed } from './seeds'
import { type Streak, streakOf } from './streaks'

const MINUTE = 60_000

export interface Standing extends Score {
  group: Group
  /** From 1; 0 without any score. */
  place: number
  isTied: boolean
}

export const structuresOf = (event: StoredEvent) => contestSeeds[event.id]?.structures ?? []

/** The start and end of a challenge, by default those of the event. */
export const timesOf = ({ start_timestamp, end_timestamp }: StoredEvent, { from, to }: StructureSeed) => ({
  start: from === undefined ? start_timestamp : start_timestamp + from * MINUTE,
  end: to === undefined ? end_timestamp : start_timestamp + to * MINUTE,
})

/** What somebody has scored within the time of a challenge. */
function scoreIn(world: World, event: StoredEvent, structure: StructureSeed, person: string): Score {
  const { start, end } = timesOf(event, structure)
  const { score, since } = scoreOf(world, event, person, Math.min(Date.now(), end))
  const before = structure.from === undefined ? 0 : scoreOf(world, event, person, Math.min(Date.now(), start)).score
  return { score: score - before, since }
}

export function scoreOfGroup(world: World, event: StoredEvent, structure: StructureSeed, { members }: Group): Score {
  const total = { score: 0, since: 0 }
  for (const member of members) {
    const { score, since } = scoreIn(world, event, structure, member)
    total.score += score
    total.since = Math.max(total.since, since)
  }
  return total
}

/** Best first. Of equal scores the earlier one wins. */
export function rank(scores: (Score & { group: Group })[]): Standing[] {
  const sorted = scores.toSorted((one, other) => other.score - one.score || one.since - other.since)
  return sorted.map((one, at) => ({
    ...one,
    place: one.score ? at + 1 : 0,
    isTied: one.score > 0 && [sorted[at - 1], sorted[at + 1]].some((next) => next?.score === one.score),
  }))
}

/** Caches leaderboards for a moment: ranking thousands of people is slow. */
const ranked = stateSlice(() => new Map<string, { until: number; size: number; standings: Standing[] }>())
const FRESH = 2000
onDeletion(ranked, (all) => all.clear())

export const forgetStandings = (world: World) => ranked(world).clear()

/** The standings of all people or groups, as one person sees them: some leaderboards rank only their own community. */
export function standingsFor(world: World, event: StoredEvent, structure: StructureSeed, person: string) {
  const community = structure.isWithinCommunity && groupOf(world, event, { side: 'community' }, person)
  const key = `${structure.id} ${community ? community.id : ''}`
  const { size } = participants.of(world, event.id)
  const known = ranked(world).get(key)
  if (known && known.size === size && known.until > Date.now()) return known.standings
  const groups = community ? community.members.map(alone) : groupsIn(world, event, structure.side)
  const standings = rank(groups.map((group) => ({ group, ...scoreOfGroup(world, event, structure, group) })))
  ranked(world).set(key, { until: Date.now() + FRESH, size, standings })
  return standings
}

export const groupOf = (world: World, event: StoredEvent, { side }: Pick<StructureSeed, 'side'>, person: string) =>
  groupsIn(world, event, side).find(({ members }) => members.includes(person))

/** How somebody stands, alone or with their group, and whether that wins something; null if they don't take part. */
export function standingOf(
  world: World,
  event: StoredEvent,
  structure: StructureSeed,
  person: string,
): { place: number; score: number; streak: Streak | null; hasReachedGoal: boolean } | null {
  const { type, goal } = structure
  if (type === 'leaderboard') {
    const standing = standingsFor(world, event, structure, person).find(({ group }) => group.members.includes(person))
    if (!standing) return null
    const { place, score } = standing
    return { place, score, streak: null, hasReachedGoal: place > 0 && place <= goal }
  }
  const group = groupOf(world, event, structure, person)
  if (!group) return null
  const { score } = scoreOfGroup(world, event, structure, group)
  const streak = type === 'streak-challenge' ? streakOf(world, event, structure, group) : null
  return { place: 0, score, streak, hasReachedGoal: (streak?.longest ?? score) >= goal }
}
