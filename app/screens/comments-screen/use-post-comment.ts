import { type ObjectType, ObjectTypes } from 'app/api/records/object-types'
import type { TextEntityRecord } from 'app/api/records/text-entities'
import { isNotFound } from 'app/api/result'
import { showGeneralAlert } from 'app/dialogs/alerts'
import { useTask } from 'app/dialogs/use-task'
import { translate } from 'app/i18n/translate'
import type { CommentsScreen } from 'app/models/content-store/comments-screen'
import { tellFailedComment } from 'app/models/content-store/unsent-comments'
import { announce } from 'app/platform/accessibility/announce'
import { hideKeyboard } from 'app/platform/inputs/hide-keyboard'
import { useStableCallback } from 'app/utils/use-stable-callback'
import { getSnapshot, isAlive } from 'mobx-state-tree'

interface Place {
  objectType: ObjectType
  objectId: string
  /** The community on whose behalf the user writes. */
  communityId?: string
}

/** Sends the draft: as a comment, a reply or an edit. After a failure everything stays for another try. */
export function usePostComment(model: CommentsScreen, { objectType, objectId, communityId }: Place) {
  const { isBusy: isPosting, run } = useTask()

  const send = () => {
    // A deleted comment can't be edited or replied to: the draft then becomes a new comment.
    const { comment: draft, editingComment: edited, replyingComment: answered } = model
    const text = draft.text ?? ''
    const entities = getSnapshot<TextEntityRecord[]>(draft.entities).slice()
    if (edited) return model.editComment(edited.id, text, entities)
    // Threads have two levels: a reply to a reply goes below the same comment.
    if (answered)
      return model.postComment(
        ObjectTypes.user_comment,
        answered.parent_comment_id ?? answered.id,
        text,
        entities,
        communityId,
      )
    return model.postComment(objectType, objectId, text, entities, communityId)
  }

  const post = useStableCallback(async () => {
    const { comment: draft, editingComment: edited } = model
    if (!edited && draft.communityId !== communityId) {
      // The user can no longer write for the community: never post under their own name unasked.
      draft.setCommunityId(communityId)
      return showGeneralAlert({ titleTx: 'reportReview.notAllowed' })
    }
    draft.trimWhiteSpace()
    const isPosted = await run(send, (result) => {
      if (isNotFound(result) && isAlive(model)) void model.fetchCommentsObject()
      tellFailedComment(result, isAlive(model))
    })
    if (!isPosted || !isAlive(model)) return
    announce(translate(edited ? 'common.saved' : 'comments.posted'))
    hideKeyboard()
  })
  return { isPosting, post }
}
