import { randomUUID } from 'node:crypto'
import { push } from '../live/push'
import type { Lobby } from './lobbies'
import type { LobbyRequest } from './lobby-requests'
import { people } from './people'
import type { World } from './world'

type Data = Record<string, string>

/** Something that a person should know of, also while the app is away. */
const notify = (world: World, to: string, type: string, title: string, data: Data = {}) =>
  push(world, to, {
    notification: { title },
    data: { notification_type: type, user_notification_id: randomUUID(), showInForeground: 'true', ...data },
  })

const nameOf = (world: World, person: string) => people(world).get(person)?.username ?? ''

/** Their open apps look at the lobby again. */
export function tellMembers(world: World, { members }: Lobby, news: 'lobby_update' | 'lobby_leave') {
  for (const member of members) push(world, member, { data: { data_push_type: news } })
}

export function tellOfNewcomer(world: World, { members }: Lobby, newcomer: string) {
  for (const member of members)
    if (member !== newcomer) notify(world, member, 'lobby_join', `${nameOf(world, newcomer)} joined your lobby`)
}

export function tellOfRequest(world: World, { id, lobby, person, sender }: LobbyRequest) {
  const username = nameOf(world, sender)
  const data = { lobby_request_id: id, username, object_type: 'lobby-request', object_id: id }
  const isWish = person === sender
  if (isWish)
    notify(world, lobby.leader, 'lobby_request', `${username} wants to join your lobby`, {
      ...data,
      is_join_request: 'true',
    })
  else notify(world, person, 'lobby_request', `${username} invited you to a lobby`, data)
}

/** The leader let the person in: their app opens the lobby. */
export const tellOfAcceptance = (world: World, person: string) =>
  push(world, person, { data: { data_push_type: 'lobby_request_accept' } })

export const tellOfKick = (world: World, person: string, leader: string) =>
  notify(world, person, 'lobby_kick', `${nameOf(world, leader)} removed you from the lobby`)
