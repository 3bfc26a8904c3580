import type { CommentRecord } from 'app/api/records/posts'
import { type Comment, commentsFor } from '../world/comments'
import { engagementOf } from '../world/engagement'
import type { Person } from '../world/people'
import type { World } from '../world/world'
import { posterOf } from './post-record'

/** A comment with its replies, as one person sees it. */
export function commentRecord(world: World, { community_id, ...comment }: Comment, me: Person): CommentRecord {
  const { totalApplause, userApplause, ...engagement } = engagementOf(world, 'user-comment', comment.id, me)
  const counts = { totalApplause: totalApplause ?? 0, userApplause: userApplause ?? 0 }
  const author = posterOf(world, { user_id: comment.user_id, community_id }, Boolean(community_id))
  return {
    ...comment,
    ...counts,
    user_id: comment.archived ? null : comment.user_id,
    commentor: comment.archived ? { name: '' } : { ...author, verified: Number(author.verified ?? 0) },
    depth: comment.parent_comment_id ? 2 : 1,
    engagementData: { ...engagement, ...counts },
    replies: commentsFor(world, me.id, 'user-comment', comment.id).map((reply) => commentRecord(world, reply, me)),
  }
}
