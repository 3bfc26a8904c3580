import type { TextEntityRecord } from 'app/api/records/text-entities'
import { getSnapshot, type Instance, isAlive, type SnapshotIn, types } from 'mobx-state-tree'
import { TextWithEntitiesModel } from '../records/text-with-entities'

/** A comment that was sent without an answer so far: the server may have it. */
export interface UnansweredComment {
  text: string
  /** The comment that it answers. */
  parentId: string | null
  /** The community that it was written for. */
  communityId?: string
  /** The comments there were before. */
  known: readonly string[]
  /** Before the thread had loaded its time stands in for them, else 0. */
  since: number
}

export const CommentDraftModel = types
  .compose(
    'CommentDraft',
    TextWithEntitiesModel,
    types.model({
      replyingCommentId: '',
      editingCommentId: '',
      /** The community that it is written for. */
      communityId: types.maybe(types.string),
      /** The text it began with, as that of an edited comment. */
      given: '',
      unanswered: types.frozen<UnansweredComment | null>(null),
    }),
  )
  .volatile(() => ({ isSending: false }))
  .views((self) => ({
    get isWritten() {
      const text = self.text?.trim()
      return Boolean(text) && text !== self.given.trim()
    },
  }))
  .actions((self) => ({
    setCommunityId(id?: string) {
      self.communityId = id
    },
    give(text: string, entities: readonly TextEntityRecord[] = []) {
      self.given = text
      self.setText(text)
      self.setEntities(entities)
    },
    beginSending() {
      self.isSending = true
    },
    endSending(unanswered: UnansweredComment | null) {
      self.isSending = false
      self.unanswered = unanswered
    },
  }))

export interface CommentDraft extends Instance<typeof CommentDraftModel> {}
export interface UnsentComment extends SnapshotIn<typeof CommentDraftModel> {}

/** What is being written on one page: a comment, answers and edits. */
export const CommentDraftsModel = types
  .model({
    /** The last one is in the field. Each was interrupted by the next, and comes back after it. */
    drafts: types.optional(types.array(CommentDraftModel), [{}]),
  })
  .views((self) => ({
    get comment() {
      return self.drafts.at(-1) as CommentDraft
    },
    get unsent(): UnsentComment[] {
      return self.drafts
        .filter(({ isWritten, isSending }) => isWritten && !isSending)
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
    return {
      setReplyingCommentId: (id: string) => begin({ replyingCommentId: id }),
      setEditingCommentId: (id: string) => begin({ editingCommentId: id }),
      /** It was sent, or isn't wanted any more. */
      endDraft(draft: CommentDraft) {
        const { communityId } = self.comment
        if (isAlive(draft)) self.drafts.remove(draft)
        if (!self.drafts.length) self.drafts.push({ communityId })
      },
      /** What is being written stays in the field. */
      takeUp(unsent: UnsentComment[]) {
        const { comment } = self
        self.drafts.unshift(...unsent.map((draft) => CommentDraftModel.create(draft)))
        if (!(comment.isWritten || comment.replyingCommentId || comment.editingCommentId)) self.drafts.remove(comment)
      },
    }
  })
