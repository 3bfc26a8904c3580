import { randomUUID } from 'node:crypto'
import {
  type Conversation,
  endConversation,
  joinConversation,
  leaveConversation,
  openConversation,
} from './conversations'
import { crowdId } from './crowd'
import { tellMembers, tellOfLeaving, tellOfNewcomer } from './lobby-news'
import { settleLobbyRequests } from './lobby-requests'
import { onDeletion, stateSlice, type World } from './world'

/** A lobby. A user is in one at most. People are referenced by id. */
export interface Lobby {
  id: string
  name: string | null
  leader: string
  /** In joining order. */
  members: Set<string>
  isPrivate: boolean
  requestToJoin: boolean
  membersCanInvite: boolean
  /** Whom the leader has removed. They come back only by an invitation. */
  kicked: Set<string>
  /** Ids of the games that members were invited or matched for. */
  games: Set<string>
  conversation: Conversation
  createdAt: number
  updatedAt: number
}

export const lobbies = stateSlice(
  () => new Map<string, Lobby>(),
  (_, world) => {
    const gather = (name: string | null, game: string, leader: string, ...others: string[]) => {
      const lobby = openLobby(world, crowdId(leader))
      lobby.name = name
      if (game) lobby.games.add(game)
      for (const other of others) enterLobby(world, lobby, crowdId(other))
      return lobby
    }
    gather('Ranked until we drop', 'valorant-id', 'nova_k', 'milo', 'sunny-side')
    gather(null, '', 'ines_v')
    gather('Friendly scrims', 'overwatch-2-id', 'LunaPark', 'amara', 'fig', 'rook', 'sana').isPrivate = true
  },
)
onDeletion(lobbies, (all, person, world) => {
  leaveLobby(world, person)
  for (const { kicked } of all.values()) kicked.delete(person)
})

export const lobbyOf = (world: World, person: string) =>
  [...lobbies(world).values()].find(({ members }) => members.has(person))

export function openLobby(world: World, leader: string) {
  leaveLobby(world, leader)
  const lobby: Lobby = {
    id: randomUUID(),
    name: null,
    leader,
    members: new Set([leader]),
    isPrivate: false,
    requestToJoin: true,
    membersCanInvite: true,
    kicked: new Set(),
    games: new Set(),
    conversation: openConversation(world, [leader], { context: 'lobbies' }),
    createdAt: Date.now(),
    updatedAt: Date.now(),
  }
  lobbies(world).set(lobby.id, lobby)
  return lobby
}

/** Also removes the user from their current lobby, if any. */
export function enterLobby(world: World, lobby: Lobby, person: string, { isAnnounced = true } = {}) {
  if (lobby.members.has(person)) return
  leaveLobby(world, person)
  lobby.members.add(person)
  joinConversation(world, lobby.conversation, person)
  settleLobbyRequests(world, lobby, person)
  if (isAnnounced) tellOfNewcomer(world, lobby, person)
}

/** The longest-standing member replaces a leader who leaves; an empty lobby ends. Closing the app isn't leaving. */
export function leaveLobby(world: World, person: string) {
  const lobby = lobbyOf(world, person)
  if (!lobby) return
  lobby.members.delete(person)
  leaveConversation(world, lobby.conversation, person)
  const [oldest] = lobby.members
  if (!oldest) {
    lobbies(world).delete(lobby.id)
    settleLobbyRequests(world, lobby)
    endConversation(world, lobby.conversation)
  } else if (lobby.leader === person) lobby.leader = oldest
  tellOfLeaving(world, lobby, person)
}

/** Call it after a user has joined or left a conversation's voice channel. */
export function tellLobbyOfVoice(world: World, conversation: string) {
  const lobby = [...lobbies(world).values()].find((one) => one.conversation.id === conversation)
  if (lobby) tellMembers(world, lobby, 'lobby_update')
}
