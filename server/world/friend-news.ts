import { type FriendRequest, friendRequestNews } from './friend-requests'
import { notify, withdrawRequest } from './notifications'
import { people } from './people'
import type { World } from './world'

const nameOf = (world: World, id: string) => people(world).get(id)?.username ?? ''

export const tellOfFriendRequest = (world: World, { id, from, to }: FriendRequest) =>
  notify(world, to, from, friendRequestNews(id, from, nameOf(world, from)))

/** The request was accepted, declined or cancelled. */
export function tellOfFriendAnswer(world: World, { id, from, to }: FriendRequest, isAccepted: boolean) {
  withdrawRequest(world, to, id)
  if (isAccepted)
    notify(world, from, to, {
      notification_type: 'friend_accept',
      title: `<b>${nameOf(world, to)}</b> accepted your friend request`,
      data: { object_type: 'user', object_id: to, frined_user_id: to, from_user_id: to },
    })
}

export const tellOfFollower = (world: World, to: string, by: string) =>
  notify(world, to, by, {
    notification_type: 'new_follower',
    title: `<b>${nameOf(world, by)}</b> follows you now`,
    data: { object_type: 'user', object_id: by, from_user_id: by },
  })

export const tellOfEndorsement = (world: World, to: string, by: string, type: string) =>
  notify(world, to, by, {
    notification_type: 'user_endorsement',
    title: `<b>${nameOf(world, by)}</b> endorsed you: ${type.replace('-', ' ')}`,
    data: { object_type: 'user', object_id: by, from_user_id: by },
  })
