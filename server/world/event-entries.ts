import type { EventRequirementRecord } from 'app/api/records/events'
import { ageStatus } from './age-checks'
import { isCommunityMember } from './communities'
import { eventSeeds } from './event-seeds'
import { fullTeamsOf, isFull, teamOf } from './event-teams'
import { events, hasStarted, isJoinClosed, maySee, requirementOptions, type StoredEvent } from './events'
import { followsOf } from './follows'
import { forgetInSets } from './forget'
import { gamesPlayedBy } from './user-games'
import { onDeletion, stateSlice, type World } from './world'

/** Who takes part, by the event's id. */
const joined = stateSlice(
  () => new Map<string, Set<string>>(),
  (all) => {
    for (const { id, joined = [] } of eventSeeds) all.set(`event-${id}`, new Set(joined))
  },
)
const saved = stateSlice(() => new Map<string, Set<string>>())
/** Once an event has started, a deleted user stays in its results, without a name. */
onDeletion(joined, (all, person, world) => {
  for (const [id, people] of all) {
    const event = events(world).get(id)
    if (!event || !hasStarted(event)) people.delete(person)
  }
})
onDeletion(saved, forgetInSets)

const keeper = (list: typeof joined) => ({
  has: (world: World, event: string, person: string) => list(world).get(event)?.has(person) ?? false,
  add: (world: World, event: string, person: string) =>
    list(world).set(event, new Set(list(world).get(event)).add(person)),
  remove: (world: World, event: string, person: string) => list(world).get(event)?.delete(person),
  of: (world: World, event: string): ReadonlySet<string> => list(world).get(event) ?? new Set(),
})
/** Full teams take part as a whole. */
export const participants = {
  ...keeper(joined),
  has(world: World, event: string, person: string) {
    const team = teamOf(world, event, person)
    return team ? isFull(team) : keeper(joined).has(world, event, person)
  },
  of(world: World, event: string): ReadonlySet<string> {
    const alone = keeper(joined).of(world, event)
    const teams = fullTeamsOf(world, event)
    return teams.length ? new Set([...alone, ...teams.flatMap(({ members }) => [...members])]) : alone
  },
}
export const savers = keeper(saved)

/** The community or side that a person chose, by "requirement person". */
const choices = stateSlice(
  () => new Map<string, string>(),
  (all, world) => {
    for (const [requirement, options] of requirementOptions(world)) {
      const event = [...events(world).values()].find(({ requirements }) =>
        requirements.some(({ id }) => id === requirement),
      )
      for (const [at, person] of [...participants.of(world, event?.id ?? '')].entries()) {
        const own = options.filter(({ id }) => isCommunityMember(world, id, person))
        const option = (own.length ? own : options)[at % (own.length || options.length)]
        if (option) all.set(`${requirement} ${person}`, option.id)
      }
    }
  },
)
export const choiceOf = (world: World, requirement: string, person: string) =>
  choices(world).get(`${requirement} ${person}`)
export const choose = (world: World, requirement: string, person: string, option: string) =>
  choices(world).set(`${requirement} ${person}`, option)

function getTeamStatus(world: World, event: string, person: string) {
  const team = teamOf(world, event, person)
  if (!team) return 'unfulfilled'
  return isFull(team) ? 'fulfilled' : 'pending'
}

function getStatus(world: World, requirement: EventRequirementRecord, person: string) {
  const { id, event_id, type, game_id, community_id, user_id, min_age } = requirement
  const when = (isMet: boolean) => (isMet ? 'fulfilled' : 'unfulfilled')
  switch (type) {
    case 'game':
      return when(gamesPlayedBy(world, person).some((game) => game.id === game_id))
    case 'community':
      return when(isCommunityMember(world, community_id, person))
    case 'follow-user':
      return when(followsOf(world, person).some(({ to_user_id }) => to_user_id === user_id))
    case 'verified-age': {
      const status = ageStatus(world, person, min_age ?? undefined)
      return status === 'not-eligible' ? 'unfulfillable' : when(status === 'verified')
    }
    case 'represent-community':
    case 'public-team':
      return when(choiceOf(world, id, person) !== undefined)
    case 'full-team':
      return getTeamStatus(world, event_id, person)
    default:
      return 'unfulfilled'
  }
}

export const requirementsFor = (world: World, { requirements }: StoredEvent, person: string) =>
  requirements.map((requirement) => ({
    ...requirement,
    status: getStatus(world, requirement, person),
    teamMemberCount:
      requirement.type === 'full-team' ? teamOf(world, requirement.event_id, person)?.members.size : null,
    groupId: choiceOf(world, requirement.id, person),
  }))

export const meetsRequirements = (world: World, event: StoredEvent, person: string) =>
  requirementsFor(world, event, person).every(({ status }) => status === 'fulfilled')

/** Whether the person can join, even automatically, as after connecting a game. */
export const mayJoin = (world: World, event: StoredEvent, person: string) =>
  maySee(world, event, person) && !isJoinClosed(event) && meetsRequirements(world, event, person)
