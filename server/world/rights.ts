import type { ObjectType } from 'app/api/records/object-types'
import { isApartFromAny } from './blocks'
import { comments } from './comments'
import { communities, permissionsIn } from './communities'
import { events } from './events'
import { areFriends } from './friendships'
import { posts } from './posts'
import { canSeeObject } from './visible-objects'
import type { World } from './world'

/** Strangers write to one person alone, who is asked first. Nobody is brought together with somebody they have blocked. */
export const mayGather = (world: World, person: string, others: string[]) =>
  !others.some((one) => isApartFromAny(world, one, [person, ...others])) &&
  (others.length < 2 || others.every((one) => areFriends(world, person, one)))

/** The community in which something stands. */
function communityOf(world: World, type: ObjectType, id: string): string | null | undefined {
  const comment = type === 'user-comment' ? comments(world).get(id) : undefined
  if (comment) return communityOf(world, comment.object_type, comment.object_id)
  return type === 'event' ? events(world).get(id)?.community_id : posts(world).get(id)?.community_id
}

/** Whoever sees it may answer and applaud, unless its community doesn't let them. */
export function mayReact(world: World, person: string, type: ObjectType, id: string, how: 'comment' | 'applause') {
  const community = communities(world).get(communityOf(world, type, id) ?? '')
  return (
    canSeeObject(world, type, id, person) &&
    (!community || permissionsIn(community, person).includes(`${how}_community`))
  )
}
