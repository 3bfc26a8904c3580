import { setBlocked } from './blocks'
import { unfollow } from './follows'
import { tellOfFriendAnswer } from './friend-news'
import { requestBetween, settleRequest } from './friend-requests'
import { lobbyRequests, removeLobbyRequest } from './lobby-requests'
import { forgetNews } from './notifications'
import type { World } from './world'

/** Ends everything that two people have with each other. An unblocking doesn't bring it back. */
export function blockPerson(world: World, person: string, other: string) {
  setBlocked(world, person, other, true)
  const request = requestBetween(world, person, other)
  if (request) {
    settleRequest(world, request, false)
    tellOfFriendAnswer(world, request, false)
  }
  for (const one of lobbyRequests(world).values()) {
    const pair = [one.person, one.sender, one.lobby.leader]
    if (pair.includes(person) && pair.includes(other)) removeLobbyRequest(world, one)
  }
  for (const [one, another] of [
    [person, other],
    [other, person],
  ] as const) {
    unfollow(world, one, another)
    forgetNews(world, one, another)
  }
}
