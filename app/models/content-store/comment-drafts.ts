import type { TextEntityRecord } from 'app/api/records/text-entities'
import { randomId } from 'app/platform/random-id'
import { getSnapshot, type Instance, isAlive, type SnapshotIn, types } from 'mobx-state-tree'
import { TextWithEntitiesModel } from '../records/text-with-entities'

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
      /** That it is sent with, however often. */
      key: types.optional(types.string, () => randomId()),
      /** The words that it was first sent with: the server may have them. */
      firstSent: types.maybe(types.string),
    }),
  )
  .volatile(() => ({ isSending: false }))
  .views((self) => ({
    get isWritten() {
      const text = self.text?.trim()
      return Boolean(text) && text !== self.given.trim()
    },
  }))
  .actions((self) => {
    const { setText } = self
    /** What is written next is another comment. */
    const renew = () => Object.assign(self, { key: randomId(), firstSent: undefined })
    return {
      renew,
      setText(text: string) {
        if (!text) renew()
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
    beginSending(text: string) {
      self.isSending = true
      self.firstSent ??= text
    },
    endSending(hasArrived: boolean) {
      self.isSending = false
      if (hasArrived) self.renew()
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
