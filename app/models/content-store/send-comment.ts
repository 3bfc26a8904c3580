import { type ObjectType, ObjectTypes } from 'app/api/records/object-types'
import type { TextEntityRecord } from 'app/api/records/text-entities'
import { isUnanswered, type Result } from 'app/api/result'
import { withoutDirectionMarks } from 'app/utils/text'
import { flow, getSnapshot, isAlive, toGenerator } from 'mobx-state-tree'
import type { Flow, Stale } from '../helpers/ask'
import { change } from '../helpers/change'
import type { UnsentComment } from './comment-drafts'
import type { CommentThread } from './comments-screen'

type Answer = Flow<Result | Stale>

export const sendingActions = (self: CommentThread) => {
  /** Goes on when the page is closed: after a failure the next page about the same object starts with the draft. */
  function* send(text: string, entities: TextEntityRecord[], task: (written: UnsentComment) => Answer): Answer {
    const { objectId, comment: draft } = self
    const { contentStore, userStore } = self.rootStore
    const { session } = userStore
    const written = { ...getSnapshot(draft), text, entities }
    draft.beginSending()
    const result = yield* task(written)
    if (isAlive(draft)) draft.endSending(written.unanswered)
    else if (!isAlive(self) && result.kind !== 'ok' && userStore.session === session)
      contentStore.keepUnsentComments(objectId, [written])
    return result
  }
  return {
    /**
     * The new comment comes with the next `fetchComments`, and is scrolled to then. Repeated after an attempt without an
     * answer, it first looks whether the server has the comment.
     */
    postComment: flow(function* (
      objectType: ObjectType,
      objectId: string,
      text: string,
      entities: TextEntityRecord[],
      communityId?: string,
    ): Answer {
      const { contentStore, userStore } = self.rootStore
      const { areCommentsLoaded } = self
      const content = JSON.stringify([objectType, objectId, text, communityId])
      const parent = objectType === ObjectTypes.user_comment ? objectId : null
      return yield* send(text, entities, function* (written) {
        const lost = written.unanswered?.content === content ? written.unanswered : null
        const known = lost?.known ?? [...self.outline.keys()]
        const findPosted = () =>
          self.comments.find(
            ({ id, user_id, comment, parent_comment_id, commentor }) =>
              !known.includes(id) &&
              comment === withoutDirectionMarks(text) &&
              (parent_comment_id ?? null) === parent &&
              (communityId ? commentor.community_id === communityId : user_id === userStore.id),
          )
        if (lost) {
          const thread = yield* toGenerator(self.fetchComments())
          if (!isAlive(self)) return { kind: 'stale' }
          if (thread.kind !== 'ok' && thread.kind !== 'stale') return thread
        }
        const result =
          lost && findPosted()
            ? { kind: 'ok' as const }
            : yield* change(
                contentStore,
                (api) => api.postComment(objectType, objectId, text, entities, communityId),
                async () => {
                  // Without the thread there is nothing to compare with.
                  if (!areCommentsLoaded || !isAlive(self)) return false
                  await self.fetchComments()
                  return isAlive(self) && Boolean(findPosted())
                },
              )
        written.unanswered = isUnanswered(result) && areCommentsLoaded ? { content, known } : null
        if (result.kind === 'stale' || !isAlive(self)) return result
        if (result.kind === 'ok') {
          const commentId = 'comment' in result ? result.comment.id : findPosted()?.id
          self.setScrollToComment({ commentId, viewPosition: 0.5, delay: 500, shouldHighlight: true })
        }
        self.fetchEngagementData()
        return result
      })
    }),
    editComment: flow(function* (id: string, text: string, entities: TextEntityRecord[]): Answer {
      const { contentStore } = self.rootStore
      const result = yield* send(text, entities, () =>
        change(contentStore, (api) => api.editComment(id, text, entities), 'repeat'),
      )
      if (result.kind === 'ok' && isAlive(self))
        self.setScrollToComment({ commentId: id, viewPosition: 0.5, delay: 500 })
      return result
    }),
  }
}
