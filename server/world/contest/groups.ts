import { choiceOf, participants } from '../event-entries'
import { fullTeamsOf } from '../event-teams'
import { requirementOptions, type StoredEvent } from '../events'
import { onDeletion, stateSlice, type World } from '../world'
import type { Side } from './seeds'

/** Those whose scores count together: somebody alone, a team, a community, one of the sides, or everybody. */
export interface Group {
  id: string
  name: string
  members: string[]
  leader?: string
}

export const alone = (id: string): Group => ({ id, name: '', members: [id] })

/** Cached until somebody joins, leaves or changes their choice, since thousands may take part. */
const chosen = stateSlice(() => new Map<string, { players: string; groups: Group[] }>())
onDeletion(chosen, (all) => all.clear())

/** To be called when a choice changes: the cache only detects who joins or leaves. */
export const forgetGroups = (world: World) => chosen(world).clear()

function groupsByChoice(world: World, event: StoredEvent, type: string) {
  const requirement = event.requirements.find((one) => one.type === type)?.id ?? ''
  const all = [...participants.of(world, event.id)]
  const players = `${all.length} ${all.at(-1)}` // newcomers come last
  const known = chosen(world).get(requirement)
  if (known?.players === players) return known.groups
  const groups = new Map<string, Group>()
  for (const { id, name } of requirementOptions(world).get(requirement) ?? []) groups.set(id, { id, name, members: [] })
  for (const person of all) groups.get(choiceOf(world, requirement, person) ?? '')?.members.push(person)
  chosen(world).set(requirement, { players, groups: [...groups.values()] })
  return [...groups.values()]
}

const groupings: Record<Side, (world: World, event: StoredEvent) => Group[]> = {
  solo: (world, event) => [...participants.of(world, event.id)].map(alone),
  team: (world, event) => fullTeamsOf(world, event.id).map((team) => ({ ...team, members: [...team.members] })),
  community: (world, event) => groupsByChoice(world, event, 'represent-community'),
  'public-team': (world, event) => groupsByChoice(world, event, 'public-team'),
  'all-participants': (world, event) => [
    { id: event.id, name: event.name, members: [...participants.of(world, event.id)] },
  ],
}

export const groupsIn = (world: World, event: StoredEvent, side: Side) => groupings[side](world, event)
