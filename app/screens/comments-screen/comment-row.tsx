import { CommentItem } from 'app/components/comment-item'
import { SwipeableCell, type SwipeableCellContext } from 'app/design-system/components/molecules/swipeable-cell'
import type { CommentsScreen } from 'app/models/content-store/comments-screen'
import type { Comment } from 'app/models/records/comment'
import { Box } from 'app/platform/views/box'
import { palette } from 'app/theme/design-system'
import { computed, untracked } from 'mobx'
import { observer } from 'mobx-react-lite'
import { useMemo } from 'react'
import { StyleSheet } from 'react-native'
import { CommentActionsRow } from './comment-actions-row'
import { SWIPE_CONTAINER_WIDTH } from './constants'
import { RepliesBar } from './replies-bar'
import type { CommentActions } from './use-comment-actions'

interface CommentRowProps {
  /** The comment's id. */
  item: string
  index: number
  model: CommentsScreen
  cells: SwipeableCellContext
  actions: CommentActions
  closeRow: () => void
  toggleReplies: (comment: Comment, index: number) => void
}

/** A comment with its actions behind it, and the bar that opens its replies. */
export const CommentRow = observer(function CommentRow({
  item: id,
  index,
  model,
  cells,
  actions,
  closeRow,
  toggleReplies,
}: CommentRowProps) {
  // Not observed: the lookup returns the same instance for as long as the row exists.
  const item = useMemo(() => untracked(() => model.getComment(id)), [model, id])
  const replies = computed(() => model.commentHasReplies(id)).get()
  const areShown = replies > 0 && computed(() => model.areRepliesShown(id)).get()
  if (!item) return null
  return (
    <Box>
      <SwipeableCell
        index={index}
        swipeableCellContext={cells}
        openCellOnLongPress
        closeCellOnTap
        foregroundBgColor={palette.white}
        rightHiddenItem={
          item.archived
            ? undefined
            : (isTouched) => (
                <Box style={styles.actions}>
                  {isTouched ? (
                    <CommentActionsRow
                      item={item}
                      onEdit={actions.edit}
                      onRemove={actions.remove}
                      onReport={actions.report}
                      closeRow={closeRow}
                    />
                  ) : null}
                </Box>
              )
        }
      >
        <CommentItem item={item} commentsScreenModel={model} onReply={() => actions.reply(item, index)} />
      </SwipeableCell>
      {replies ? <RepliesBar count={replies} areShown={areShown} onPress={() => toggleReplies(item, index)} /> : null}
    </Box>
  )
})

const styles = StyleSheet.create({ actions: { flex: 1, width: SWIPE_CONTAINER_WIDTH } })
