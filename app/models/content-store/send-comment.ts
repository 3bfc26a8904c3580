import type { ObjectType } from 'app/api/records/object-types'
import type { TextEntityRecord } from 'app/api/records/text-entities'
import type { Result } from 'app/api/result'
import { withoutDirectionMarks } from 'app/utils/text'
import { flow, getSnapshot, isAlive } from 'mobx-state-tree'
import { ask, type Flow, type Stale } from '../helpers/ask'
import type { CommentDraft, UnsentComment } from './comment-drafts'
import type { CommentThread } from './comments-screen'

type Answer = Flow<Result | Stale>
type Words = Pick<UnsentComment, 'entities'> & { text: string }

/** Nobody could open its page again. */
const isObjectGone = ({ kind }: Result | Stale, { replyingCommentId, editingCommentId }: UnsentComment) =>
  kind === 'not-found' && !replyingCommentId && !editingCommentId

export const sendingActions = (self: CommentThread) => {
  /** Goes on when the page is closed: after a failure the next page about the same object starts with the draft. */
  function* send<R extends Result>(words: Words, task: () => Flow<R | Stale>): Flow<R | Stale> {
    const { objectId, comment: draft } = self
    const { contentStore, userStore } = self.rootStore
    const { session } = userStore
    draft.beginSending(words.text)
    const written = { ...getSnapshot(draft), ...words }
    const endSaving = contentStore.saveToo(objectId, () => [written])
    const result = yield* task()
    if (isAlive(draft)) draft.endSending(result.kind === 'ok')
    else if (!isAlive(self) && result.kind !== 'ok' && !isObjectGone(result, written) && userStore.session === session)
      contentStore.keepUnsentComments(objectId, [written])
    endSaving()
    return result
  }

  const isPosted = ({ isSending, isWritten, text, editingCommentId, key }: CommentDraft) => {
    if (isSending || !isWritten) return false
    if (!editingCommentId) return self.comments.some((one) => one.key === key)
    return self.getComment(editingCommentId)?.comment === withoutDirectionMarks(text ?? '')
  }

  return {
    /** The answers were lost, or came after the app had ended. */
    endPostedDrafts() {
      for (const draft of self.drafts.slice()) if (isPosted(draft)) self.endDraft(draft)
    },
    /** The new comment comes with the next `fetchComments`, and is scrolled to then. */
    postComment: flow(function* (
      objectType: ObjectType,
      objectId: string,
      text: string,
      entities: TextEntityRecord[],
      communityId?: string,
    ): Answer {
      const { contentStore } = self.rootStore
      const { key, firstSent = text } = self.comment
      const result = yield* send({ text, entities }, function* () {
        const posted = yield* ask(contentStore, (api) =>
          api.postComment(objectType, objectId, text, entities, communityId, key),
        )
        // The server has the first words, and they were corrected since.
        if (posted.kind !== 'ok' || text === firstSent || posted.comment.comment === text) return posted
        return yield* ask(contentStore, (api) => api.editComment(posted.comment.id, text, entities))
      })
      if (result.kind === 'stale' || !isAlive(self)) return result
      if (result.kind === 'ok')
        self.setScrollToComment({
          commentId: result.comment.id,
          viewPosition: 0.5,
          delay: 500,
          shouldHighlight: true,
        })
      self.fetchEngagementData()
      return result
    }),
    editComment: flow(function* (id: string, text: string, entities: TextEntityRecord[]): Answer {
      const { contentStore } = self.rootStore
      const result = yield* send({ text, entities }, () =>
        ask(contentStore, (api) => api.editComment(id, text, entities)),
      )
      if (result.kind === 'ok' && isAlive(self))
        self.setScrollToComment({ commentId: id, viewPosition: 0.5, delay: 500 })
      return result
    }),
  }
}
