import type { ObjectType } from 'app/api/records/object-types'
import type { EngagementRecord } from 'app/api/records/posts'
import { applauseFor, countApplause } from './applause'
import { commentsFor } from './comments'
import type { Person } from './people'
import type { World } from './world'

/** Applause and comment counts of an object, as one person sees them. */
export function engagementOf(world: World, type: ObjectType, id: string, me: Person): EngagementRecord {
  const written = commentsFor(world, me.id, type, id).filter(({ archived }) => !archived)
  return {
    object_id: id,
    object_type: type,
    ...countApplause(applauseFor(world, type, id), me),
    commentCount: written.length,
    userCommentCount: written.filter(({ user_id }) => user_id === me.id).length,
  }
}
