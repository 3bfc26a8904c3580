import type { ObjectType } from 'app/api/records/object-types'
import { entryOf } from '../entry-of'
import { activities, canSeeActivity } from './activities'
import { isBlockedBetween } from './blocks'
import { comments } from './comments'
import { events, maySee } from './events'
import { canSee, posts } from './posts'
import type { World } from './world'

type Rule = (world: World, id: string, person: string) => boolean | undefined

const rules: Record<string, Rule> = {
  'user-media': (world, id, person) => {
    const post = posts(world).get(id)
    return post && !post.archived && canSee(world, post, person)
  },
  'user-activity': (world, id, person) => {
    const activity = activities(world).get(id)
    return activity && canSeeActivity(world, activity, person)
  },
  'user-comment': (world, id, person) => {
    const comment = comments(world).get(id)
    const isHeard = comment?.community_id || !isBlockedBetween(world, comment?.user_id ?? '', person)
    return comment && Boolean(isHeard) && canSeeObject(world, comment.object_type, comment.object_id, person)
  },
  event: (world, id, person) => {
    const event = events(world).get(id)
    return event && maySee(world, event, person)
  },
}

export const canSeeObject = (world: World, type: ObjectType, id: string, person: string): boolean =>
  entryOf(rules, type)?.(world, id, person) ?? false
