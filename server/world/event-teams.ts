import { randomUUID } from 'node:crypto'
import { type Conversation, conversations, openConversation } from './conversations'
import { eventTeamSeeds } from './event-team-seeds'
import { events, hasStarted, isJoinClosed, type StoredEvent } from './events'
import { personNamed } from './people'
import { stateSlice, type World } from './world'

/** People who enter an event together. Somebody is in one team of an event at most. People are referenced by id. */
export interface EventTeam {
  id: string
  name: string
  event: StoredEvent
  leader: string
  /** In joining order. */
  members: Set<string>
  createdAt: number
  updatedAt: number
}

export const eventTeams = stateSlice(
  () => new Map<string, EventTeam>(),
  (all, world) => {
    for (const { event: id, name, members } of eventTeamSeeds) {
      const event = events(world).get(`event-${id}`)
      const [leader = '', ...others] = members.map((username) => personNamed(world, username)?.id ?? '')
      if (event) addTeam(all, event, name, leader, others)
    }
  },
)

export function addTeam(
  all: Map<string, EventTeam>,
  event: StoredEvent,
  name: string,
  leader: string,
  others: string[] = [],
) {
  const now = Date.now()
  const members = new Set([leader, ...others])
  const team: EventTeam = { id: randomUUID(), name, event, leader, members, createdAt: now, updatedAt: now }
  all.set(team.id, team)
  return team
}

export const teamsOf = (world: World, event: string) =>
  [...eventTeams(world).values()].filter((team) => team.event.id === event)

export const teamOf = (world: World, event: string, person: string) =>
  teamsOf(world, event).find(({ members }) => members.has(person))

/** How many people make a full team; undefined where people enter alone. */
export const teamSizeOf = ({ requirements }: StoredEvent) =>
  requirements.find(({ type }) => type === 'full-team')?.team_size ?? undefined

export const isFull = ({ event, members }: EventTeam) => members.size >= (teamSizeOf(event) ?? Number.POSITIVE_INFINITY)

/** Only full teams take part. */
export const fullTeamsOf = (world: World, event: string) => teamsOf(world, event).filter(isFull)

/** A team can't change once it plays, or once joining has closed. */
export const isLocked = (team: EventTeam) => isJoinClosed(team.event) || (hasStarted(team.event) && isFull(team))

/** The team's chat, which is opened when first needed. */
export function chatOf(world: World, { id, name, members }: EventTeam): Conversation {
  const known = [...conversations(world).values()].find(({ objectId }) => objectId === id)
  return known ?? openConversation(world, members, { context: 'event-teams', name, objectId: id })
}
