import type { EventResultRecord, EventStructureRecord, GroupResultMemberRecord } from 'app/api/records/event-results'
import type { HowToWinRecord } from 'app/api/records/events'
import { pictureUrl } from '../pictures/picture-url'
import { alone } from '../world/contest/groups'
import { contestSeeds, type StructureSeed } from '../world/contest/seeds'
import {
  groupOf,
  rank,
  type Standing,
  scoreOfGroup,
  standingOf,
  standingsFor,
  structuresOf,
  timesOf,
} from '../world/contest/standings'
import type { StoredEvent } from '../world/events'
import { people } from '../world/people'
import { gamerTagFor } from '../world/user-games'
import type { World } from '../world/world'

const asText = (count: number) => count.toLocaleString('en')

function playerOf(world: World, event: StoredEvent, id: string, me: string) {
  const person = people(world).get(id)
  if (!person) return { user_id: '', username: '', profilePicUrl: '' } // has deleted their account
  const { username, profilePicUrl } = person
  const gameName = gamerTagFor(world, me, id, event.game_id)
  return { user_id: id, username, profilePicUrl: profilePicUrl ?? '', gameName }
}

function memberRecords(world: World, event: StoredEvent, structure: StructureSeed, { group }: Standing, me: string) {
  const members = group.members.map((id) => {
    const group = alone(id)
    return { group, ...scoreOfGroup(world, event, structure, group) }
  })
  return rank(members).map(
    ({ group: { id }, score, place }): GroupResultMemberRecord => ({
      ...playerOf(world, event, id, me),
      value: score,
      displayValue: asText(score),
      position: place,
      isLeader: id === group.leader,
      inRewardTier: place > 0 && place <= structure.goal,
    }),
  )
}

function placeRecord(world: World, event: StoredEvent, { goal, side }: StructureSeed, standing: Standing, me: string) {
  const { group, score, place, isTied } = standing
  const who = side === 'solo' ? playerOf(world, event, group.id, me) : { groupId: group.id, groupName: group.name }
  const inRewardTier = place > 0 && place <= goal
  return { ...who, position: place, value: score, displayValue: asText(score), isTied, inRewardTier }
}

/** What one person and their group have done for a challenge. */
function progressRecord(world: World, event: StoredEvent, structure: StructureSeed, me: string): EventResultRecord {
  const { goal } = structure
  const { score = 0, streak, hasReachedGoal = false } = standingOf(world, event, structure, me) ?? {}
  const own = groupOf(world, event, { side: 'solo' }, me)
  const userCount = own ? scoreOfGroup(world, event, structure, own).score : 0
  const progress = {
    actionId: structure.id,
    actionHeader: contestSeeds[event.id]?.counts,
    goal,
    completed: hasReachedGoal,
  }
  if (streak)
    return {
      ...progress,
      currentStreak: streak.current,
      longestStreak: streak.longest,
      actionTakenThisWindow: streak.isTaken,
      windowEndTimestamp: streak.until,
    }
  return {
    ...progress,
    userCount,
    groupCount: score,
    userDisplayValue: asText(userCount),
    groupDisplayValue: asText(score),
  }
}

interface Wanted {
  /** How many rows of each leaderboard to include, with the members of each group. */
  places: number
}

/** The challenges and leaderboards of an event, with one person's progress. */
export function structureRecords(world: World, event: StoredEvent, me: string, { places }: Wanted) {
  return structuresOf(event).map((structure, order_index): EventStructureRecord => {
    const { id, type, side, title, subTitle = '', goal, period = '' } = structure
    const counts = contestSeeds[event.id]?.counts ?? ''
    const hasOwnTime = structure.from !== undefined
    const { start, end } = timesOf(event, structure)
    const common = {
      id,
      type,
      displayType: `${type}-${side}`,
      title,
      sub_title: subTitle,
      how_many: goal,
      img_url: pictureUrl(world, 'badges', id),
      actionHeaders: { [counts.toLowerCase()]: counts },
      streak_period_type: period,
      order_index,
      is_locked: structure.isLocked,
      grouping_sub_leaderboard: structure.isWithinCommunity,
      start_timestamp_override: hasOwnTime ? start : null,
      end_timestamp_override: hasOwnTime ? end : null,
      lastUpdatedAt: event.start_timestamp < Date.now() ? Math.min(Date.now(), event.end_timestamp) : null,
    }
    if (type !== 'leaderboard') return { ...common, results: [progressRecord(world, event, structure, me)] }
    const standings = standingsFor(world, event, structure, me)
    const mine = standings.find(({ group }) => group.members.includes(me))
    return {
      ...common,
      results: standings.slice(0, places).map((standing) => ({
        ...placeRecord(world, event, structure, standing, me),
        members: side === 'solo' ? [] : memberRecords(world, event, structure, standing, me),
      })),
      myResult: mine && placeRecord(world, event, structure, mine, me),
      totalResultsCount: standings.length,
    }
  })
}

/** How the games of each challenge are to be set up. */
export const howToWinRecords = (world: World, event: StoredEvent): HowToWinRecord[] =>
  structuresOf(event)
    .filter(({ settings, isWithinCommunity }) => settings || isWithinCommunity)
    .map(({ id, type, title, subTitle, goal, settings, isWithinCommunity }) => ({
      id,
      event_id: event.id,
      type,
      title,
      sub_title: subTitle,
      how_many: goal,
      img_url: pictureUrl(world, 'badges', id),
      gameSettings: settings,
      grouping_event_requirement_id: isWithinCommunity
        ? event.requirements.find((one) => one.type === 'represent-community')?.id
        : undefined,
    }))
