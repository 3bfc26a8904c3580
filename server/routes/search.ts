import type { Page } from 'app/api/records/common'
import type { UserWithSocialInfoRecord } from 'app/api/records/people'
import type { Context } from 'hono'
import { followsOf } from '../world/follows'
import { friendRequests } from '../world/friend-requests'
import { areFriends, friendsOf } from '../world/friendships'
import { type Person, people } from '../world/people'
import { type AppEnv, createRouter, pageOf } from './create-router'

export const search = createRouter().get('/search/user', (c) => {
  const { world, me } = c.var
  const text = (c.req.query('q') ?? '').trim().toLowerCase()
  const matches = [...people(world).values()].flatMap((person) => {
    const at = person.username.toLowerCase().indexOf(text)
    return at < 0 || person === me ? [] : { person, at }
  })
  // Prefix matches first.
  matches.sort((a, b) => Number(a.at > 0) - Number(b.at > 0) || a.person.username.localeCompare(b.person.username))
  const { items, pagination } = pageOf(c, matches)
  return c.json<Page<UserWithSocialInfoRecord>>({ content: items.map(({ person }) => relate(c, person)), pagination })
})

/** A user with their relation to the signed-in one. */
function relate({ var: { world, me } }: Context<AppEnv>, person: Person): UserWithSocialInfoRecord {
  const { id, username, profilePicUrl, verified } = person
  const isFriend = areFriends(world, me.id, id)
  const isFollowing = followsOf(world, me.id).some((follow) => follow.to_user_id === id)
  return {
    id,
    username,
    profilePicUrl,
    verified: Number(verified),
    isFriend,
    friendRequestSent: [...friendRequests(world).values()].some(({ from, to }) => from === me.id && to === id),
    isFollowing,
    canAdd: !isFriend,
    canFollow: !isFollowing,
    mutualFriends: friendsOf(world, id)
      .filter((friend) => areFriends(world, me.id, friend.id))
      .map((friend) => ({ id: friend.id, username: friend.username, profilePicUrl: friend.profilePicUrl ?? '' })),
  }
}
