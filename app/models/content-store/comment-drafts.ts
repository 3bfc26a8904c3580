import type { CommentRecord } from 'app/api/records/posts'
import type { TextEntityRecord } from 'app/api/records/text-entities'
import { randomId } from 'app/platform/random-id'
import { withoutDirectionMarks } from 'app/utils/text'
import { getSnapshot, type Instance, isAlive, type SnapshotIn, types } from 'mobx-state-tree'
import { TextWithEntitiesModel } from '../records/text-with-entities'

export const CommentDraftModel = types
  .compose(
    'CommentDraft',
    TextWithEntitiesModel,
    types.model({
      replyingCommentId: '',
      editingCommentId: '',
      /** The community in whose name the comment is written. */
      communityId: types.maybe(types.string),
      /** The initial text, such as that of an edited comment. */
      given: '',
      /** Idempotency key of an unanswered attempt. The next attempt reuses it, even if the text has changed. */
      key: types.maybe(types.string),
      /**
       * The text when a reopened page restored the draft. If edited since, it is sent as a new comment: the server may
       * already have the old one.
       */
      takenOver: types.maybe(types.string),
    }),
  )
  .volatile(() => ({
    /** The text being sent: the draft may change in the meantime. */
    sending: undefined as string | undefined,
  }))
  .views((self) => ({
    get isWritten() {
      const text = self.text?.trim()
      return Boolean(text) && text !== self.given.trim()
    },
    isAmong(comments: readonly CommentRecord[]) {
      const text = withoutDirectionMarks(self.text ?? '')
      return comments.some(
        ({ id, key, comment }) =>
          comment === text && (self.editingCommentId ? id === self.editingCommentId : !!key && key === self.key),
      )
    },
  }))
  .actions((self) => {
    const { setText } = self
    return {
      setText(text: string) {
        if (!text) Object.assign(self, { key: undefined, sending: undefined }) // what follows is another comment
        setText(text)
      },
    }
  })
  .actions((self) => ({
    setCommunityId(id?: string) {
      self.communityId = id
    },
    give(text: string, entities: readonly TextEntityRecord[] = []) {
      self.given = text
      self.setText(text)
      self.setEntities(entities)
    },
    /** Called when a reopened page restores this draft. */
    takeOver() {
      self.takenOver ??= self.text?.trim()
    },
    /** Returns the key to send it with. */
    beginSending(text: string) {
      const { key, takenOver = text } = self
      Object.assign(self, { sending: text, key: undefined, takenOver: undefined })
      return key && takenOver === text ? key : randomId()
    },
    endSending(key?: string) {
      self.sending = undefined
      self.key = key
    },
  }))

export interface CommentDraft extends Instance<typeof CommentDraftModel> {}
export interface UnsentComment extends SnapshotIn<typeof CommentDraftModel> {}

/** All drafts on one page: a comment, replies and edits. */
export const CommentDraftsModel = types
  .model({
    /** The last one is in the input field. Each was interrupted by the next, and returns after it. */
    drafts: types.optional(types.array(CommentDraftModel), [{}]),
  })
  .views((self) => ({
    get comment() {
      return self.drafts.at(-1) as CommentDraft
    },
    get unsent(): UnsentComment[] {
      return self.drafts
        .filter(({ isWritten, text, sending }) => isWritten && text !== sending)
        .map((draft) => getSnapshot(draft))
    },
  }))
  .views((self) => ({
    get replyingCommentId() {
      return self.comment.replyingCommentId
    },
    get editingCommentId() {
      return self.comment.editingCommentId
    },
  }))
  .actions((self) => {
    const begin = (target: { replyingCommentId?: string; editingCommentId?: string }) => {
      const { replyingCommentId = '', editingCommentId = '' } = target
      const begun = self.drafts.find(
        (draft) => draft.replyingCommentId === replyingCommentId && draft.editingCommentId === editingCommentId,
      )
      const others = self.drafts.filter((draft) => draft !== begun && draft.isWritten)
      const { communityId } = self.comment
      self.drafts.replace([...others, begun ?? CommentDraftModel.create({ ...target, communityId })])
    }
    /** Removes a draft that was sent or discarded. */
    const endDraft = (draft: CommentDraft) => {
      const { communityId } = self.comment
      if (isAlive(draft)) self.drafts.remove(draft)
      if (!self.drafts.length) self.drafts.push({ communityId })
    }
    return {
      endDraft,
      setReplyingCommentId: (id: string) => begin({ replyingCommentId: id }),
      setEditingCommentId: (id: string) => begin({ editingCommentId: id }),
      /** Removes drafts that have reached the server after all: only the responses were lost. */
      endDraftsAmong(comments: readonly CommentRecord[]) {
        for (const draft of self.drafts.slice()) if (draft.isWritten && draft.isAmong(comments)) endDraft(draft)
      },
      /** Restores drafts from earlier pages. If the user has already begun another, that stays in the input field. */
      takeUp(unsent: UnsentComment[]) {
        const { comment } = self
        const begun = unsent.map((draft) => CommentDraftModel.create(draft))
        for (const draft of begun) draft.takeOver()
        self.drafts.unshift(...begun)
        if (!(comment.isWritten || comment.replyingCommentId || comment.editingCommentId)) self.drafts.remove(comment)
      },
    }
  })
