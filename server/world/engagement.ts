import type { ObjectType } from 'app/api/records/object-types'
import type { EngagementRecord } from 'app/api/records/posts'
import { applauseFor, countApplause } from './applause'
import type { Person } from './people'
import type { World } from './world'

/** What people made of an object, as one of them sees it. */
export const engagementOf = (world: World, type: ObjectType, id: string, me: Person): EngagementRecord => ({
  object_id: id,
  object_type: type,
  ...countApplause(applauseFor(world, type, id), me),
  commentCount: 0,
  userCommentCount: 0,
})
