import type { ObjectType } from 'app/api/records/object-types'
import { isBlockedWithAny } from './blocks'
import { comments } from './comments'
import { communities, permissionsIn, timeoutOf } from './communities'
import { events } from './events'
import { areFriends } from './friendships'
import { isShownIn, posts } from './posts'
import { canSeeObject } from './visible-objects'
import type { World } from './world'

/** Whether a person can open a chat: with several others only if all are their friends, and never despite a block. */
export const mayGather = (world: World, person: string, others: string[]) =>
  !others.some((one) => isBlockedWithAny(world, one, [person, ...others])) &&
  (others.length < 2 || others.every((one) => areFriends(world, person, one)))

/** The community that an object belongs to. */
function communityOf(world: World, type: ObjectType, id: string): string | null | undefined {
  const comment = type === 'user-comment' ? comments(world).get(id) : undefined
  if (comment) return communityOf(world, comment.object_type, comment.object_id)
  return type === 'event' ? events(world).get(id)?.community_id : posts(world).get(id)?.community_id
}

/** Whether an object is on the community's pages, or is a comment on one that is. */
export function standsIn(world: World, community: string, type: ObjectType, id: string): boolean {
  const comment = type === 'user-comment' ? comments(world).get(id) : undefined
  if (comment) return standsIn(world, community, comment.object_type, comment.object_id)
  const post = type === 'user-media' ? posts(world).get(id) : undefined
  return post ? isShownIn(post, community) : communityOf(world, type, id) === community
}

/** Whether the person is timed out or banned in a community that would show their text. */
export const isSilenced = (world: World, person: string, type: ObjectType, id: string) =>
  [...communities(world).values()].some(
    (club) => (club.banned.has(person) || timeoutOf(club, person)) && standsIn(world, club.id, type, id),
  )

/** Anyone who can see an object can comment and applaud, unless its community forbids it. */
export function mayReact(world: World, person: string, type: ObjectType, id: string, how: 'comment' | 'applause') {
  const community = communities(world).get(communityOf(world, type, id) ?? '')
  return (
    canSeeObject(world, type, id, person) &&
    (!community || permissionsIn(community, person).includes(`${how}_community`))
  )
}
