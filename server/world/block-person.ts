import { setBlocked } from './blocks'
import { communityInvites } from './community-invites'
import { settleInvite } from './event-team-changes'
import { openInvites } from './event-team-invites'
import { unfollow } from './follows'
import { tellOfFriendAnswer } from './friend-news'
import { requestBetween, settleRequest } from './friend-requests'
import { groupInvites } from './group-invites'
import { lobbyRequests, removeLobbyRequest } from './lobby-requests'
import { forgetNews } from './notifications'
import type { World } from './world'

/** Ends all relations between two people. Unblocking doesn't restore them. */
export function blockPerson(world: World, person: string, other: string) {
  setBlocked(world, person, other, true)
  const request = requestBetween(world, person, other)
  if (request) {
    settleRequest(world, request, false)
    tellOfFriendAnswer(world, request, false)
  }
  const isBetween = (...ids: string[]) => ids.includes(person) && ids.includes(other)
  for (const one of lobbyRequests(world).values())
    if (isBetween(one.person, ...one.lobby.members)) removeLobbyRequest(world, one)
  for (const invite of openInvites(world, ({ from, to }) => isBetween(from, to)))
    settleInvite(world, invite, 'withdrawn')
  for (const invites of [communityInvites(world), groupInvites(world)])
    for (const { id, from, to } of invites.values()) if (isBetween(from, to)) invites.delete(id)
  for (const [one, another] of [
    [person, other],
    [other, person],
  ] as const) {
    unfollow(world, one, another)
    forgetNews(world, one, another)
  }
}
