import { getIndentForDepth } from 'app/components/comment-item'
import { TextButton } from 'app/design-system/components/atoms/text-button'
import type { CommentsScreen } from 'app/models/content-store/comments-screen'
import { Box } from 'app/platform/box'
import { moderateScale } from 'app/theme/scale'
import { observer } from 'mobx-react-lite'
import { StyleSheet } from 'react-native'
import { SHOW_HIDE_REPLIES_CONTAINER_HEIGHT } from './constants'

interface RepliesBarProps {
  /** Of the comment; the record may be gone when this is drawn again. */
  id: string
  model: CommentsScreen
  onPress: () => void
}

/** Opens and closes the replies to a comment. */
export const RepliesBar = observer(function RepliesBar({ id, model, onPress }: RepliesBarProps) {
  const count = model.commentHasReplies(id)
  if (!count) return null
  const closed = count === 1 ? 'comments.showReply' : 'comments.showReplies'
  return (
    <Box style={styles.bar}>
      <TextButton
        tx={model.areRepliesShown(id) ? 'comments.hideReplies' : closed}
        txOptions={{ count }}
        color="darkGrey"
        hitSlop={8}
        onPress={onPress}
      />
    </Box>
  )
})

const styles = StyleSheet.create({
  bar: {
    height: SHOW_HIDE_REPLIES_CONTAINER_HEIGHT,
    alignItems: 'flex-start',
    justifyContent: 'center',
    marginLeft: getIndentForDepth(1) + moderateScale(32),
  },
})
