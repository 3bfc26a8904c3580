import { randomUUID } from 'node:crypto'
import { crowdPeople } from './crowd'
import { areFriends, befriend } from './friendships'
import { people } from './people'
import { part, type World } from './world'

export interface FriendRequest {
  id: string
  from: string
  to: string
  createdAt: Date
}

const HOUR = 3_600_000

export const friendRequests = part(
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

function add(world: World, from: string, to: string, createdAt = new Date()) {
  const id = randomUUID()
  friendRequests(world).set(id, { id, from, to, createdAt })
}

/** If the other user has already sent one, this accepts it. */
export function requestFriendship(world: World, from: string, to: string) {
  if (from === to || !people(world).has(to) || areFriends(world, from, to)) return
  const known = [...friendRequests(world).values()].find(
    (request) => [request.from, request.to].includes(from) && [request.from, request.to].includes(to),
  )
  if (!known) add(world, from, to)
  else if (known.from === to) settleRequest(world, known, true)
}

export function settleRequest(world: World, { id, from, to }: FriendRequest, isAccepted: boolean) {
  friendRequests(world).delete(id)
  if (isAccepted) befriend(world, from, to)
}
