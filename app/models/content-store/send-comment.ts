import { type ObjectType, ObjectTypes } from 'app/api/records/object-types'
import type { CommentRecord } from 'app/api/records/posts'
import type { TextEntityRecord } from 'app/api/records/text-entities'
import { isUnanswered, type Result } from 'app/api/result'
import { toDate } from 'app/utils/calendar'
import { withoutDirectionMarks } from 'app/utils/text'
import { flow, getSnapshot, isAlive, toGenerator } from 'mobx-state-tree'
import type { Flow, Stale } from '../helpers/ask'
import { change } from '../helpers/change'
import type { CommentDraft, UnansweredComment, UnsentComment } from './comment-drafts'
import type { CommentThread } from './comments-screen'

type Answer = Flow<Result | Stale>

/** Clocks differ. */
const SLACK_MILLIS = 60_000

const isSame = (a: UnansweredComment, b: UnansweredComment) =>
  a.text === b.text && a.parentId === b.parentId && a.communityId === b.communityId

/** Nobody could open its page again. */
const isObjectGone = ({ kind }: Result | Stale, { replyingCommentId, editingCommentId }: UnsentComment) =>
  kind === 'not-found' && !replyingCommentId && !editingCommentId

type Posted = Pick<CommentRecord, 'id' | 'user_id' | 'comment' | 'parent_comment_id'> & {
  commentor: Pick<CommentRecord['commentor'], 'community_id'>
  created_at?: CommentRecord['created_at'] | Date
}

/** Whether a comment can have come from that attempt. */
const isFrom =
  ({ text, parentId, communityId, known, since }: UnansweredComment, userId?: string | null) =>
  ({ id, user_id, comment, parent_comment_id, commentor, created_at }: Posted) =>
    !known.includes(id) &&
    toDate(created_at ?? 0).getTime() > since - SLACK_MILLIS &&
    comment === withoutDirectionMarks(text) &&
    (parent_comment_id ?? null) === parentId &&
    (communityId ? commentor.community_id === communityId : user_id === userId)

export const sendingActions = (self: CommentThread) => {
  const findPosted = (attempt: UnansweredComment) => self.comments.find(isFrom(attempt, self.rootStore.userStore.id))

  /** Goes on when the page is closed: after a failure the next page about the same object starts with the draft. */
  function* send(changes: Partial<UnsentComment>, task: (written: UnsentComment) => Answer): Answer {
    const { objectId, comment: draft } = self
    const { contentStore, userStore } = self.rootStore
    const { session } = userStore
    const written = { ...getSnapshot(draft), ...changes }
    const endSaving = contentStore.saveToo(objectId, () => [written])
    draft.beginSending()
    const result = yield* task(written)
    if (isAlive(draft)) draft.endSending(written.unanswered)
    else if (!isAlive(self) && result.kind !== 'ok' && !isObjectGone(result, written) && userStore.session === session)
      contentStore.keepUnsentComments(objectId, [written])
    endSaving()
    return result
  }

  const isPosted = ({ isSending, isWritten, text, editingCommentId, unanswered }: CommentDraft) => {
    if (isSending || !isWritten) return false
    const words = withoutDirectionMarks(text ?? '')
    if (editingCommentId) return self.getComment(editingCommentId)?.comment === words
    return unanswered?.text === text && Boolean(findPosted(unanswered))
  }

  return {
    /** The answers were lost, or came after the app had ended. */
    endPostedDrafts() {
      for (const draft of self.drafts.slice()) if (isPosted(draft)) self.endDraft(draft)
    },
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
      const { comment: draft, objectType: threadType, objectId: threadId } = self
      const parentId = objectType === ObjectTypes.user_comment ? objectId : null
      const fresh = {
        text,
        parentId,
        communityId,
        known: [...self.outline.keys()],
        since: self.areCommentsLoaded ? 0 : Date.now(),
      }
      const lost = draft.unanswered && isSame(draft.unanswered, fresh) ? draft.unanswered : null
      const attempt = lost ?? fresh
      return yield* send({ text, entities, unanswered: attempt }, function* (written) {
        if (lost) {
          const thread = yield* toGenerator(self.fetchComments())
          if (!isAlive(self)) return { kind: 'stale' }
          if (thread.kind !== 'ok' && thread.kind !== 'stale') return thread
        }
        const result =
          lost && findPosted(lost)
            ? { kind: 'ok' as const }
            : yield* change(
                contentStore,
                (api) => api.postComment(objectType, objectId, text, entities, communityId),
                async () => {
                  if (!isAlive(self)) {
                    const thread = await contentStore.environment.api.fetchComments(threadType, threadId)
                    const posted = thread.kind === 'ok' ? thread.comments : []
                    return posted
                      .flatMap((comment) => [comment, ...(comment.replies ?? [])])
                      .some(isFrom(attempt, userStore.id))
                  }
                  await self.fetchComments()
                  return isAlive(self) && Boolean(findPosted(attempt))
                },
              )
        if (!isUnanswered(result)) written.unanswered = null
        if (result.kind === 'stale' || !isAlive(self)) return result
        if (result.kind === 'ok') {
          const commentId = 'comment' in result ? result.comment.id : findPosted(attempt)?.id
          self.setScrollToComment({ commentId, viewPosition: 0.5, delay: 500, shouldHighlight: true })
        }
        self.fetchEngagementData()
        return result
      })
    }),
    editComment: flow(function* (id: string, text: string, entities: TextEntityRecord[]): Answer {
      const { contentStore } = self.rootStore
      const result = yield* send({ text, entities }, () =>
        change(contentStore, (api) => api.editComment(id, text, entities), 'repeat'),
      )
      if (result.kind === 'ok' && isAlive(self))
        self.setScrollToComment({ commentId: id, viewPosition: 0.5, delay: 500 })
      return result
    }),
  }
}
