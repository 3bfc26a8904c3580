import { randomUUID } from 'node:crypto'
import type { Lobby } from './lobbies'
import { tellOfRequest } from './lobby-news'
import { part, type World } from './world'

/** A pending invitation to a lobby, or a person's own request to join it. */
export interface LobbyRequest {
  id: string
  lobby: Lobby
  /** Who would join, by id. */
  person: string
  /** Who asked: the person themselves, or a member. */
  sender: string
}

export const lobbyRequests = part(() => new Map<string, LobbyRequest>())

export const isWish = ({ person, sender }: LobbyRequest) => person === sender

/** Each member has invitations of their own. Asking again reminds: the first message may have been missed. */
export function addLobbyRequest(world: World, lobby: Lobby, person: string, sender: string) {
  if (lobby.members.has(person)) return
  const known = [...lobbyRequests(world).values()].find(
    (one) => one.lobby === lobby && one.person === person && one.sender === sender,
  )
  const request = known ?? { id: randomUUID(), lobby, person, sender }
  lobbyRequests(world).set(request.id, request)
  tellOfRequest(world, request)
}

/** Removes requests that are settled: the person has joined or, without a person, the lobby has ended. */
export function settleLobbyRequests(world: World, lobby: Lobby, person?: string) {
  for (const [id, request] of lobbyRequests(world))
    if (request.lobby === lobby && (!person || request.person === person)) lobbyRequests(world).delete(id)
}
