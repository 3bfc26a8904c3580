import type { UserWithSocialInfoRecord } from 'app/api/records/people'
import type { Context } from 'hono'
import { followsOf } from '../world/follows'
import { friendRequests } from '../world/friend-requests'
import { areFriends } from '../world/friendships'
import type { Person } from '../world/people'
import { mutualFriends } from '../world/privacy'
import type { AppEnv } from './create-router'

/** A user with their relation to the signed-in one. */
export function relate({ var: { world, me } }: Context<AppEnv>, person: Person): UserWithSocialInfoRecord {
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
    mutualFriends: mutualFriends(world, me.id, id).map((friend) => ({
      id: friend.id,
      username: friend.username,
      profilePicUrl: friend.profilePicUrl ?? '',
    })),
  }
}
