/** @jest-environment node */
import { blockPerson } from './block-person'
import { addComment, commentsFor } from './comments'
import { communityInvites } from './community-invites'
import { follow, followsOf } from './follows'
import { tellOfFollower } from './friend-news'
import { friendRequests, requestFriendship } from './friend-requests'
import { areFriends, befriend } from './friendships'
import { notificationsOf } from './notifications'
import { addPost, postsFor } from './posts'
import { World } from './world'

const [ana, ben] = ['user-ana', 'user-ben']
let world: World
beforeEach(() => {
  world = new World('http://localhost', 'bare')
})

test('a block ends friendship, follows, requests, invitations and notifications', () => {
  requestFriendship(world, ben, ana)
  follow(world, ana, ben)
  follow(world, ben, ana)
  tellOfFollower(world, ana, ben)
  communityInvites(world).set('invite', { id: 'invite', community: 'night-owls', from: ben, to: ana })
  befriend(world, ana, ben)
  blockPerson(world, ana, ben)
  tellOfFollower(world, ana, ben)
  expect({
    friends: areFriends(world, ana, ben),
    requests: friendRequests(world).size,
    follows: [...followsOf(world, ana), ...followsOf(world, ben)],
    invites: communityInvites(world).size,
    news: notificationsOf(world, ana),
  }).toEqual({ friends: false, requests: 0, follows: [], invites: 0, news: [] })
})

test('blocked users don’t see each other’s posts and comments, except those by a community', () => {
  const about = { object_type: 'event', object_id: 'cup', parent_comment_id: null, text_entities: null } as const
  for (const user_id of [ana, ben])
    for (const community_id of [null, 'night-owls']) {
      addPost(world, { user_id, text: user_id, community_id, isByCommunity: Boolean(community_id) })
      addComment(world, { ...about, user_id, community_id, comment: user_id })
    }
  const seenBy = (person: string) => [
    postsFor(world, person).filter(({ isByCommunity }) => !isByCommunity).length,
    commentsFor(world, person, 'event', 'cup').length,
  ]
  expect(seenBy(ana)).toEqual([2, 4])
  blockPerson(world, ana, ben)
  expect([seenBy(ana), seenBy(ben), seenBy('user-cara')]).toEqual([
    [1, 3],
    [1, 3],
    [2, 4],
  ])
})
