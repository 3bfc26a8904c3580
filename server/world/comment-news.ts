import { activities } from './activities'
import type { Comment } from './comments'
import { notify } from './notifications'
import { people } from './people'
import { posts } from './posts'
import { canSeeObject } from './visible-objects'
import type { World } from './world'

/** Notifies mentioned users, the author of the answered comment, and the owner of the post or activity; each once. */
export function tellAboutComment(world: World, comment: Comment, answered?: Comment) {
  const post = posts(world).get(comment.object_id)
  const activity = activities(world).get(comment.object_id)
  const by = people(world).get(comment.user_id)?.username
  const reasons = new Map<string, [type: string, title: string]>()
  const add = (to: string | null | undefined, type: string, title: string) => {
    const mayRead = to && canSeeObject(world, comment.object_type, comment.object_id, to)
    if (mayRead && to !== comment.user_id && !reasons.has(to)) reasons.set(to, [type, title])
  }

  for (const { type, data } of comment.text_entities ?? [])
    if (type === 'user') add(data.user_id, 'user_mentioned_in_comment', `<b>${by}</b> mentioned you in a comment`)
  add(answered?.user_id, 'comment_created', `<b>${by}</b> replied to your comment`)
  add(post?.user_id, 'comment_created', `<b>${by}</b> commented on your post`)
  add(activity?.user_id, 'comment_created', `<b>${by}</b> commented on your activity`)

  // From a notification about a comment, the app opens only posts, and no events or activities.
  const about = post
    ? { object_type: 'user-comment', object_id: comment.id }
    : { object_type: comment.object_type, object_id: comment.object_id }
  const event = comment.object_type === 'event' && { event_id: comment.object_id }
  for (const [to, [notification_type, title]] of reasons) {
    const data = {
      ...about,
      ...event,
      comment_id: comment.id,
      root_object_type: comment.object_type,
      root_object_id: comment.object_id,
      from_user_id: comment.user_id,
    }
    notify(world, to, comment.user_id, { notification_type, title, data })
  }
}
