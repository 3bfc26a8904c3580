import { showGeneralAlert } from 'app/dialogs/alerts'
import { showFailure } from 'app/dialogs/show-failure'
import type { CommentsScreen } from 'app/models/content-store/comments-screen'
import type { Comment } from 'app/models/records/comment'
import { useStores } from 'app/models/root-store/root-store-context'
import { useMemo } from 'react'
import { SHOW_HIDE_REPLIES_CONTAINER_HEIGHT } from './constants'

export const useMayManageComment = () => {
  const { userStore, communityStore } = useStores()
  return ({ user_id, commentor }: Comment): boolean =>
    Boolean(user_id && user_id === userStore.id) ||
    communityStore.hasPermissionForCommunity(commentor.community_id, 'post_for_community')
}

/** What can be done with a comment of the list. */
export function useCommentActions(model: CommentsScreen, focusInput: () => void) {
  const { featureFlagStore, reportStore } = useStores()
  const mayManage = useMayManageComment()

  const offsetFor = ({ id }: Comment) => (model.commentHasReplies(id) ? SHOW_HIDE_REPLIES_CONTAINER_HEIGHT : 0)

  return useMemo(
    () => ({
      reply(comment: Comment, commentIndex: number) {
        const { id, depth, commentor } = comment
        model.setReplyingCommentId(id)
        const mayMention = featureFlagStore.useTextWithEntitiesCommentsScreen && depth > 1
        if (mayMention && commentor.user_id && commentor.name && !model.comment.isWritten) {
          const range = { start: 0, end: commentor.name.length + 1 }
          model.comment.give(`@${commentor.name} `, [{ type: 'user', range, data: { user_id: commentor.user_id } }])
        }
        focusInput()
        model.showRepliesForComment(id)
        model.setScrollToComment({ commentIndex, viewPosition: 1, viewOffset: offsetFor(comment), delay: 500 })
      },
      edit(comment: Comment) {
        const { id, text_entities } = comment
        model.setEditingCommentId(id)
        if (!model.comment.isWritten)
          model.comment.give(
            comment.comment,
            featureFlagStore.useTextWithEntitiesCommentsScreen ? (text_entities ?? []) : [],
          )
        focusInput()
        model.setScrollToComment({ commentId: id, viewPosition: 0.5, viewOffset: offsetFor(comment), delay: 300 })
      },
      remove(comment: Comment) {
        if (!mayManage(comment)) return
        const confirm = async () => showFailure(await model.deleteComment(comment.id))
        showGeneralAlert({
          titleTx: 'comments.deleteComment',
          messageTx: 'comments.areYouSureDeleteComment',
          buttons: [
            { tx: 'common.cancel', style: 'cancel' },
            { tx: 'common.delete', style: 'destructive', onPress: () => void confirm() },
          ],
        })
      },
      report({ id, commentor }: Comment) {
        reportStore.openReportMenu({ comment: { comment_id: id, username: commentor.name } })
      },
    }),
    [model],
  )
}

export type CommentActions = ReturnType<typeof useCommentActions>
