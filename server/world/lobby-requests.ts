import { randomUUID } from 'node:crypto'
import { isBlockedWithAny } from './blocks'
import type { Lobby } from './lobbies'
import { tellOfRequest } from './lobby-news'
import { withdrawRequest } from './notifications'
import { onDeletion, stateSlice, type World } from './world'

/** A pending invitation to a lobby, or a request to join it. */
export interface LobbyRequest {
  id: string
  lobby: Lobby
  /** The user who would join. */
  person: string
  /** The sender: the same user, or a member. */
  sender: string
}

export const lobbyRequests = stateSlice(() => new Map<string, LobbyRequest>())
onDeletion(lobbyRequests, (all, id, world) => {
  for (const request of all.values())
    if ([request.person, request.sender].includes(id)) removeLobbyRequest(world, request)
})

export const isWish = ({ person, sender }: LobbyRequest) => person === sender

/** Several members may invite the same person. Repeating a request does nothing. */
export function addLobbyRequest(world: World, lobby: Lobby, person: string, sender: string) {
  if (lobby.members.has(person)) return
  if (isBlockedWithAny(world, person, lobby.members)) return
  if (person !== sender) lobby.kicked.delete(person)
  const isKnown = [...lobbyRequests(world).values()].some(
    (one) => one.lobby === lobby && one.person === person && one.sender === sender,
  )
  if (isKnown) return
  const request = { id: randomUUID(), lobby, person, sender }
  lobbyRequests(world).set(request.id, request)
  tellOfRequest(world, request)
}

/** Removes settled requests: the user has joined or, without a user, the lobby has ended. */
export function settleLobbyRequests(world: World, lobby: Lobby, person?: string) {
  for (const request of lobbyRequests(world).values())
    if (request.lobby === lobby && (!person || request.person === person)) removeLobbyRequest(world, request)
}

export function removeLobbyRequest(world: World, request: LobbyRequest) {
  lobbyRequests(world).delete(request.id)
  withdrawRequest(world, isWish(request) ? request.lobby.leader : request.person, request.id)
}
