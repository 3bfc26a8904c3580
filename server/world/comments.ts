import { randomUUID } from 'node:crypto'
import type { ObjectType } from 'app/api/records/object-types'
import type { CommentRecord } from 'app/api/records/posts'
import { isBlockedBetween } from './blocks'
import { addSeedComments } from './comment-seeds'
import { withoutMentions } from './find-mentions'
import { onDeletion, stateSlice, type World } from './world'

export interface Comment extends Pick<CommentRecord, 'id' | 'comment' | 'text_entities' | 'archived' | 'key'> {
  /** What the whole thread is about, also for a reply. */
  object_type: ObjectType
  object_id: string
  /** The comment that a reply belongs to: threads have two levels. */
  parent_comment_id: string | null
  user_id: string
  /** The community in whose name it was written. */
  community_id: string | null
  created_at: number
}

export const comments = stateSlice(() => new Map<string, Comment>(), addSeedComments)
onDeletion(comments, (all, person, world) => {
  for (const comment of all.values()) {
    if (comment.user_id === person && !comment.community_id) removeComment(world, comment)
    if (comment.user_id === person) comment.user_id = ''
    comment.text_entities = withoutMentions(comment.text_entities, person)
  }
})

/** The comments on an object, or the replies to a comment. Oldest first. */
export const commentsOn = (world: World, type: ObjectType, id: string) =>
  [...comments(world).values()].filter((comment) =>
    type === 'user-comment'
      ? comment.parent_comment_id === id
      : comment.object_id === id && comment.object_type === type,
  )

/** The comments that one person sees. A block hides comments both ways, except those in the name of a community. */
export const commentsFor = (world: World, person: string, type: ObjectType, id: string) =>
  commentsOn(world, type, id).filter(
    ({ user_id, community_id }) => community_id || !isBlockedBetween(world, user_id, person),
  )

export function addComment(world: World, given: Omit<Comment, 'id' | 'archived' | 'created_at'>) {
  const comment: Comment = { id: randomUUID(), archived: 0, created_at: Date.now(), ...given }
  comments(world).set(comment.id, comment)
  return comment
}

/** Deletes a comment. One with replies stays as an empty placeholder. */
export function removeComment(world: World, { id, parent_comment_id }: Comment) {
  const all = comments(world)
  const comment = all.get(id)
  if (comment && commentsOn(world, 'user-comment', id).length) {
    Object.assign(comment, { archived: 1, comment: '', text_entities: null })
    return
  }
  all.delete(id)
  const parent = all.get(parent_comment_id ?? '')
  if (parent?.archived) removeComment(world, parent)
}
