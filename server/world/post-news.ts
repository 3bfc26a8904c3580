import { comments } from './comments'
import { followersOf } from './follows'
import { notify } from './notifications'
import { people } from './people'
import { canSee, type Post, posts } from './posts'
import type { World } from './world'

const nameOf = (world: World, id: string) => `<b>${people(world).get(id)?.username}</b>`

export function tellFollowers(world: World, post: Post) {
  if (post.isByCommunity) return
  for (const to of followersOf(world, post.user_id))
    if (canSee(world, post, to))
      notify(world, to, post.user_id, {
        notification_type: 'followed_user_media_created',
        title: `${nameOf(world, post.user_id)} posted something new`,
        data: { object_type: 'user-media', object_id: post.id, from_user_id: post.user_id },
      })
}

/** Tells the author of a post or comment. Call it for a person's first applause only. */
export function tellOfApplause(world: World, type: string, id: string, by: string) {
  const comment = type === 'user-comment' ? comments(world).get(id) : undefined
  const to = comment?.user_id ?? posts(world).get(id)?.user_id
  if (!to || to === by) return
  const root = comment && {
    comment_id: id,
    root_object_type: comment.object_type,
    root_object_id: comment.object_id,
  }
  notify(world, to, by, {
    notification_type: comment ? 'add_applause_comment' : 'add_applause_post',
    title: `${nameOf(world, by)} applauded your ${comment ? 'comment' : 'post'}`,
    data: { object_type: type, object_id: id, from_user_id: by, ...root },
  })
}
