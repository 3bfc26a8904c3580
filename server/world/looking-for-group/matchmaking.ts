import { randomUUID } from 'node:crypto'
import { setTimeout } from 'node:timers'
import { SECONDS_TO_ACCEPT } from 'app/api/records/lfg'
import { push } from '../../live/push'
import { isBlockedBetween, isBlockedWithAny } from '../blocks'
import { crowdPeople } from '../crowd'
import { preferencesOf } from '../game-preferences'
import { enterLobby, type Lobby, lobbyOf, openLobby } from '../lobbies'
import { tellOfGroup } from '../lobby-news'
import { gamesPlayedBy } from '../user-games'
import { stateSlice, type World } from '../world'
import {
  dissolve,
  endParty,
  type Group,
  isRunning,
  type Party,
  type Search,
  searches,
  searchOf,
  setStatus,
  startSearch,
  teamSize,
} from './searches'

/** Tests set these: `POST /__local/matchmaking`. */
export const matchmaking = stateSlice(() => ({
  /** How long a search without a match waits before seeded people join. Users who search are matched at once. */
  aloneMs: 10_000,
  acceptMs: SECONDS_TO_ACCEPT * 1000,
}))

/** Allows for answers that were sent in the last second. */
const GRACE = 2000

const membersOf = ({ parties }: Group) => parties.flatMap((party) => party.searches)

/** Brings all searches up to date: before and after every request about them, and whenever one is due. */
export function matchPeople(world: World) {
  const now = Date.now()
  const running = new Set([...searches(world).values()].filter(isRunning).map(({ party }) => party))
  for (const party of running) {
    if (isComplete(world, party)) continue
    endParty(party, () => 'cancelled')
    dissolve(party.group)
  }
  for (const group of new Set([...running].flatMap((party) => party.group ?? []))) settle(world, group, now)
  for (const party of running) if (isWaiting(party)) findGroup(world, party, [...running].filter(isWaiting), now)
  matchLater(world, [...running], now)
}

const alarm = stateSlice((): { timer?: NodeJS.Timeout } => ({}))

/** Schedules the next update, as phones in the background send no requests. Anything due since `now` runs at once. */
function matchLater(world: World, running: Party[], now: number) {
  const { aloneMs, acceptMs } = matchmaking(world)
  const moments = running.flatMap(({ group, searches: [first] }) => {
    if (group) return [...membersOf(group).map((_, at) => acceptsAt(group, at)), group.foundAt + acceptMs + GRACE + 1]
    return first?.status === 'pending' ? first.updatedAt + aloneMs : []
  })
  const next = Math.min(...moments.filter((moment) => moment > now))
  clearTimeout(alarm(world).timer)
  const wait = Math.max(next - Date.now(), 0)
  if (Number.isFinite(next)) alarm(world).timer = setTimeout(() => matchPeople(world), wait).unref()
}

/** Seeded members accept one after the other. */
const acceptsAt = ({ foundAt }: Group, at: number) => foundAt + 250 * (at + 1)

const isWaiting = ({ searches }: Party) => searches.every(({ status }) => status === 'pending')

/** A search ends when a member leaves the lobby or joins another one. Seeded people may still be in an old one. */
function isComplete(world: World, { searches: members }: Party) {
  const [lobby, ...others] = new Set(members.map(({ person }) => lobbyOf(world, person)))
  if (others.length) return false
  return lobby ? members.some(({ isSeeded, person }) => isSeeded || person === lobby.leader) : members.length < 2
}

function settle(world: World, group: Group, now: number) {
  for (const [at, search] of membersOf(group).entries())
    if (search.isSeeded && now >= acceptsAt(group, at)) accept(world, search)
  if (now <= group.foundAt + matchmaking(world).acceptMs + GRACE) return
  const isMissing = ({ status }: Search) => status === 'accept-pending'
  const late = group.parties.filter(({ searches: members }) => members.some(isMissing))
  for (const party of late) endParty(party, (search) => (isMissing(search) ? 'afk' : 'afk-lobby'))
  if (late.length) dissolve(group)
}

export function accept(world: World, search: Search) {
  const { group } = search.party
  if (!group || search.status !== 'accept-pending') return
  setStatus(search, 'accepted-waiting')
  const members = membersOf(group)
  if (members.some(({ status }) => status !== 'accepted-waiting')) return
  gather(world, members)
  for (const member of members) {
    setStatus(member, 'accepted')
    push(world, member.person, { data: { data_push_type: 'lfg_matchup_success' } })
  }
}

/** Everybody comes into one lobby: that of a leader among them, else a new one. */
function gather(world: World, members: Search[]) {
  const people = members.filter((search) => !search.isSeeded).map(({ person }) => person)
  const leader = people.find((person) => lobbyOf(world, person)?.leader === person)
  const lobby = (leader && lobbyOf(world, leader)) || openLobby(world, people[0] ?? '')
  gathered(world).add(lobby)
  lobby.games.add(members[0]?.party.game ?? '')
  for (const { person } of members) enterLobby(world, lobby, person, { isAnnounced: false })
}

function findGroup(world: World, party: Party, waiting: Party[], now: number) {
  const size = teamSize(world, party)
  const [first] = party.searches
  const parties = [party]
  let free = Math.max(size - party.searches.length, 0)
  for (const other of waiting) {
    if (
      other === party ||
      !fitTogether(party, other) ||
      mayNotMeet(world, parties, other) ||
      other.searches.length > free
    )
      continue
    parties.push(other)
    free -= other.searches.length
  }
  const isAlone = parties.length === 1
  if (!first || (isAlone && now < first.updatedAt + matchmaking(world).aloneMs)) return
  parties.push(...seededParties(world, party, free))
  if (parties.length > 1 || !free) form(world, parties, now)
}

/** Whether a block, or a removal from a lobby, separates a member of the party from one of the others. */
const mayNotMeet = (world: World, parties: Party[], { searches: members }: Party) =>
  parties.some(({ searches: others }) =>
    others.some(({ person: one }) =>
      members.some(({ person: other }) => isBlockedBetween(world, one, other) || isKickedBetween(world, one, other)),
    ),
  )

const isKickedBetween = (world: World, one: string, other: string) =>
  lobbyOf(world, one)?.kicked.has(other) || lobbyOf(world, other)?.kicked.has(one)

const fitTogether = (one: Party, other: Party) => {
  const [wanted = [], offered = []] = [one, other].map(({ searches: [first] }) => first?.choices.matchTypes)
  return one.game === other.game && wanted.some((type) => offered.includes(type))
}

/** Lobbies of found groups. */
const gathered = stateSlice(() => new Set<Lobby>())

/** Seeded people who are up for a game. They are free again once all real users have left their last group. */
function seededParties(world: World, { game, searches: members }: Party, count: number) {
  const [first] = members
  const isSeeded = (person: string) => crowdPeople.some(({ id }) => id === person)
  const free = crowdPeople.filter(({ id }) => {
    const lobby = lobbyOf(world, id)
    const isFree = !lobby || (gathered(world).has(lobby) && [...lobby.members].every(isSeeded))
    const mayMeet = !isBlockedWithAny(
      world,
      id,
      members.map(({ person }) => person),
    )
    return isFree && mayMeet && !searchOf(world, id) && gamesPlayedBy(world, id).some((played) => played.id === game)
  })
  return free.slice(0, count).map(({ id }) => startSearch(world, [id], game, { matchTypes: first?.choices.matchTypes }))
}

function form(world: World, parties: Party[], foundAt: number) {
  const group: Group = { id: randomUUID(), parties, foundAt }
  for (const party of parties) party.group = group
  const members = membersOf(group)
  for (const member of members) setStatus(member, 'accept-pending')
  shareParts(world, members)
  for (const member of members) tellOfGroup(world, member, matchmaking(world).acceptMs)
}

/** Gives each member a character and role, if possible one that they chose. */
function shareParts(world: World, members: Search[]) {
  const [first] = members
  if (!first) return
  const { game } = first.party
  const { characters = {}, roleSets = {}, matchTypes = {} } = preferencesOf(world, first.person, game)
  const { roles = {} } = roleSets[matchTypes[first.choices.matchTypes?.[0] ?? '']?.roleSet ?? ''] ?? {}
  const taken = new Set<string>()
  const take = (wishes: readonly string[] = [], all: object) => {
    const part = [...wishes, ...Object.keys(all)].find((one) => !taken.has(one))
    if (part) taken.add(part)
    return part
  }
  for (const member of members) {
    member.character = take(member.choices.characters, characters)
    member.role = characters[member.character ?? '']?.role ?? take(member.choices.roles, roles)
  }
}
