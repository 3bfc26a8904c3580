import { type ObjectType, ObjectTypes } from 'app/api/records/object-types'
import type { CommentRecord } from 'app/api/records/posts'
import type { TextEntityRecord } from 'app/api/records/text-entities'
import { isUnanswered, type Result } from 'app/api/result'
import { when } from 'mobx'
import { flow, getSnapshot, isAlive, toGenerator } from 'mobx-state-tree'
import { type Flow, LONGEST_LOOK, type Stale } from '../helpers/call-api'
import type { CommentDraft } from './comment-drafts'
import type { CommentThread } from './comments-screen'
import type { OutgoingComment } from './unsent-comments'

type Answer = Flow<Result | Stale>
type Written = Omit<OutgoingComment, 'threadId' | 'key'>

export const sendingActions = (self: CommentThread) => {
  /**
   * Looks for the comment in the thread, which is reloading by now. If only the response was lost, the reload shows the
   * comment and ends its draft.
   */
  function* findPosted(
    draft: CommentDraft,
    { editingCommentId, key }: OutgoingComment,
  ): Flow<CommentRecord | undefined> {
    yield when(() => !isAlive(self) || !self.loadingFetchComments, { timeout: LONGEST_LOOK }).catch(() => {})
    if (!isAlive(self) || isAlive(draft)) return
    const comments = getSnapshot<CommentRecord[]>(self.comments)
    return comments.find((comment) => (editingCommentId ? comment.id === editingCommentId : comment.key === key))
  }

  /** Sends the text in the input field. It stays there, editable, until it has been posted. */
  function* send(written: Written) {
    const { comment: draft, objectId: threadId } = self
    const { contentStore } = self.rootStore
    const key = draft.beginSending(written.text)
    const comment = { ...getSnapshot(draft), ...written, threadId, key }
    const result = yield* toGenerator(contentStore.sendComment(comment))
    const isCancelled = isAlive(self) && !isAlive(draft)
    if (isAlive(draft) && draft.sending !== undefined) {
      draft.endSending(isUnanswered(result) ? comment.key : undefined)
      if (result.kind === 'ok' && draft.text === written.text) self.endDraft(draft)
      const posted = isUnanswered(result) && (yield* findPosted(draft, comment))
      if (posted) return { kind: 'ok' as const, comment: posted }
    } else if (!isCancelled) contentStore.keepIfFailed(comment, result)
    return result
  }

  return {
    /** Also scrolls to the new comment. The thread reloads by itself. */
    postComment: flow(function* (
      objectType: ObjectType,
      objectId: string,
      text: string,
      entities: TextEntityRecord[],
      communityId?: string,
    ): Answer {
      const result = yield* send({ objectType, objectId, text, entities, communityId, editingCommentId: '' })
      if (result.kind === 'stale' || !isAlive(self)) return result
      if (result.kind === 'ok')
        self.setScrollToComment({
          commentId: result.comment.id,
          viewPosition: 0.5,
          delay: 500,
          shouldHighlight: true,
        })
      return result
    }),
    editComment: flow(function* (id: string, text: string, entities: TextEntityRecord[]): Answer {
      const objectType = ObjectTypes.user_comment
      const result = yield* send({ objectType, objectId: id, text, entities, editingCommentId: id })
      if (result.kind === 'ok' && isAlive(self))
        self.setScrollToComment({ commentId: id, viewPosition: 0.5, delay: 500 })
      return result
    }),
  }
}
