import { push } from '../live/push'
import type { Lobby } from './lobbies'
import type { LobbyRequest } from './lobby-requests'
import type { Search } from './looking-for-group/searches'
import { deliver, notify } from './notifications'
import { people } from './people'
import type { World } from './world'

const nameOf = (world: World, person: string) => people(world).get(person)?.username ?? ''

/** Silently makes the members' open apps reload the lobby. */
export function tellMembers(world: World, { members }: Lobby, news: 'lobby_update' | 'lobby_leave') {
  for (const member of members) push(world, member, { data: { data_push_type: news } })
}

/** Notifies the remaining members, and the other devices of the user who has left. */
export function tellOfLeaving(world: World, lobby: Lobby, person: string) {
  tellMembers(world, lobby, 'lobby_leave')
  push(world, person, { data: { data_push_type: 'lobby_leave' } })
}

export function tellOfNewcomer(world: World, { members }: Lobby, newcomer: string) {
  const title = `<b>${nameOf(world, newcomer)}</b> joined your lobby`
  const news = { notification_type: 'lobby_join', title, data: { from_user_id: newcomer } }
  for (const member of members) if (member !== newcomer) notify(world, member, newcomer, news)
}

export function tellOfRequest(world: World, { id, lobby, person, sender }: LobbyRequest) {
  const username = nameOf(world, sender)
  const data = { lobby_request_id: id, username, object_type: 'lobby-request', object_id: id, from_user_id: sender }
  const news = { notification_type: 'lobby_request', category: 'Request' } as const
  const isWish = person === sender
  if (isWish)
    notify(world, lobby.leader, sender, {
      ...news,
      title: `<b>${username}</b> wants to join your lobby`,
      data: { ...data, is_join_request: 'true' },
    })
  else notify(world, person, sender, { ...news, title: `<b>${username}</b> invited you to a lobby`, data })
}

/** The leader accepted the user's request: their app opens the lobby. */
export const tellOfAcceptance = (world: World, person: string) =>
  push(world, person, { data: { data_push_type: 'lobby_request_accept' } })

/** When the leader searches for more people, asks the members what they want to play, even if they muted the leader. */
export function tellOfSearch(world: World, members: Iterable<string>, leader: string, game: string) {
  const title = `<b>${nameOf(world, leader)}</b> wants to play ${game} with your lobby`
  const news = { notification_type: 'lfg_created', title, data: { from_user_id: leader } }
  for (const member of members) if (member !== leader) deliver(world, member, leader, news)
}

/** Shows a notification, since the app is paused in the background and there are only seconds to accept. */
export const tellOfGroup = (world: World, { id, person }: Search, acceptMs: number) =>
  push(world, person, {
    notification: { title: 'Your group is here!', body: `Accept within ${acceptMs / 1000} seconds to play.` },
    data: { notification_type: 'lfg_matchup_found', lfg_event_id: id },
  })

export const tellOfKick = (world: World, person: string, leader: string) =>
  deliver(world, person, leader, {
    notification_type: 'lobby_kick',
    title: `<b>${nameOf(world, leader)}</b> removed you from the lobby`,
    data: { from_user_id: leader },
  })
