import { randomUUID } from 'node:crypto'
import { crowdPeople } from './crowd'
import { forgetRecords } from './forget'
import { areFriends, befriend } from './friendships'
import { acceptAmongFriends } from './message-requests'
import { people } from './people'
import type { News } from './stored-notification'
import { onDeletion, stateSlice, type World } from './world'

export interface FriendRequest {
  id: string
  from: string
  to: string
  createdAt: Date
}

const HOUR = 3_600_000

export const friendRequests = stateSlice(
  () => new Map<string, FriendRequest>(),
  (_, world) => {
    const [one, two, three, four, five] = crowdPeople.slice(24).map(({ id }) => id)
    const pairs = [
      [one, 'user-ana'],
      [two, 'user-ana'],
      [three, 'user-ana'],
      ['user-ana', four],
      [five, 'user-cara'],
    ] as [string, string][]
    for (const [at, [from, to]] of pairs.entries()) add(world, from, to, new Date(Date.now() - (at * 9 + 1) * HOUR))
  },
)
onDeletion(friendRequests, forgetRecords('from', 'to'))

function add(world: World, from: string, to: string, createdAt = new Date()) {
  const request: FriendRequest = { id: randomUUID(), from, to, createdAt }
  friendRequests(world).set(request.id, request)
  return request
}

/** The notification for the receiver. */
export const friendRequestNews = (id: string, from: string, username: string): News => ({
  notification_type: 'friend_request',
  title: `<b>${username}</b> wants to be your friend`,
  category: 'Request',
  data: { object_type: 'friendship', object_id: id, friendship_id: id, frined_user_id: from, from_user_id: from },
})

/** The pending request between two people, whoever sent it. */
export const requestBetween = (world: World, one: string, other: string) =>
  [...friendRequests(world).values()].find(
    ({ from, to }) => (from === one && to === other) || (from === other && to === one),
  )

/** If the other user has already sent one, this accepts it. Returns the request if it is new or has been accepted. */
export function requestFriendship(world: World, from: string, to: string) {
  if (from === to || !people(world).has(to) || areFriends(world, from, to)) return
  const known = requestBetween(world, from, to)
  if (!known) return add(world, from, to)
  if (known.from !== to) return
  settleRequest(world, known, true)
  return known
}

export function settleRequest(world: World, { id, from, to }: FriendRequest, isAccepted: boolean) {
  friendRequests(world).delete(id)
  if (!isAccepted) return
  befriend(world, from, to)
  acceptAmongFriends(world, from, to)
}
