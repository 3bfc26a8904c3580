import { randomUUID } from 'node:crypto'
import type { LFGEventStatus, LFGPreferenceChoices } from 'app/api/records/lfg'
import { crowdPeople } from '../crowd'
import { preferencesOf } from '../game-preferences'
import { leaveLobby, lobbyOf } from '../lobbies'
import { sessions } from '../sessions'
import { onDeletion, stateSlice, type World } from '../world'

/** One user's search, or their share of a lobby's. */
export interface Search {
  id: string
  person: string
  party: Party
  choices: LFGPreferenceChoices
  status: LFGEventStatus
  /** No real user: the server accepts for this person. */
  isSeeded: boolean
  /** What the user plays in the group. */
  role?: string
  character?: string
  createdAt: number
  updatedAt: number
}

/** People who search together: a lobby's members, or one person. */
export interface Party {
  id: string
  game: string
  searches: Search[]
  group?: Group
}

/** People who fit together, until everybody has accepted or somebody hasn't. */
export interface Group {
  id: string
  parties: Party[]
  foundAt: number
}

/** By id. Ended searches are kept, since their users still request the outcome. */
export const searches = stateSlice(() => new Map<string, Search>())
onDeletion(searches, (all, person, world) => {
  const search = searchOf(world, person)
  if (search) cancelSearch(world, search)
  for (const [id, one] of all) if (one.person === person) all.delete(id)
})

const RUNNING: LFGEventStatus[] = [
  'pending',
  'accept-pending',
  'accepted-waiting',
  'waiting-lobby-roles',
  'pending-role',
]

export const isRunning = ({ status }: Search) => RUNNING.includes(status)

export const searchOf = (world: World, person: string) =>
  [...searches(world).values()].find((search) => search.person === person && isRunning(search))

export function setStatus(search: Search, status: LFGEventStatus) {
  search.status = status
  search.updatedAt = Date.now()
}

const isSeeded = (world: World, person: string) =>
  crowdPeople.some(({ id }) => id === person) && ![...sessions(world).values()].some(({ id }) => id === person)

/** Except for the leader, the members of a lobby first choose what they play. */
export function startSearch(world: World, members: string[], game: string, choices: LFGPreferenceChoices) {
  const party: Party = { id: randomUUID(), game, searches: [] }
  for (const [at, person] of members.entries()) {
    const hasChosen = at === 0 || isSeeded(world, person)
    const search: Search = {
      id: randomUUID(),
      person,
      party,
      choices: at === 0 ? choices : { matchTypes: choices.matchTypes },
      status: hasChosen ? 'waiting-lobby-roles' : 'pending-role',
      isSeeded: isSeeded(world, person),
      createdAt: Date.now(),
      updatedAt: Date.now(),
    }
    party.searches.push(search)
    searches(world).set(search.id, search)
  }
  queueWhenReady(party)
  return party
}

export function chooseRoles(search: Search, choices: LFGPreferenceChoices) {
  search.choices = { ...choices, matchTypes: search.choices.matchTypes }
  setStatus(search, 'waiting-lobby-roles')
  queueWhenReady(search.party)
}

function queueWhenReady(party: Party) {
  if (party.searches.every(({ status }) => status === 'waiting-lobby-roles'))
    for (const search of party.searches) setStatus(search, 'pending')
}

export function endParty({ searches }: Party, statusOf: (search: Search) => LFGEventStatus) {
  for (const search of searches) if (isRunning(search)) setStatus(search, statusOf(search))
}

/** Breaks up a group that has lost a party. Parties with real users wait again. */
export function dissolve(group?: Group) {
  for (const party of group?.parties ?? []) {
    party.group = undefined
    for (const search of party.searches) Object.assign(search, { role: undefined, character: undefined })
    const isOver = party.searches.every((search) => search.isSeeded)
    endParty(party, () => (isOver ? 'cancelled' : 'pending'))
  }
}

/** Ends the search of the whole lobby. A member who cancels it leaves the lobby, unless they are its leader. */
export function cancelSearch(world: World, { party, person }: Search) {
  endParty(party, () => 'cancelled')
  dissolve(party.group)
  if (lobbyOf(world, person)?.leader !== person) leaveLobby(world, person)
}

/** The team size of the chosen match type. */
export function teamSize(world: World, { searches: [first], game }: Party) {
  if (!first) return 0
  const { matchTypes = {}, roleSets = {} } = preferencesOf(world, first.person, game)
  return roleSets[matchTypes[first.choices.matchTypes?.[0] ?? '']?.roleSet ?? '']?.teamSize ?? 5
}
