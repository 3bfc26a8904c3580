import { getIndentForDepth } from 'app/components/comment-item'
import { TextButton } from 'app/design-system/components/atoms/text-button'
import { Box } from 'app/platform/views/box'
import { moderateScale } from 'app/theme/scale'
import { StyleSheet } from 'react-native'
import { SHOW_HIDE_REPLIES_CONTAINER_HEIGHT } from './constants'

interface RepliesBarProps {
  count: number
  areShown: boolean
  onPress: () => void
}

/** Opens and closes the replies to a comment. */
export function RepliesBar({ count, areShown, onPress }: RepliesBarProps) {
  const closed = count === 1 ? 'comments.showReply' : 'comments.showReplies'
  return (
    <Box style={styles.bar}>
      <TextButton
        tx={areShown ? 'comments.hideReplies' : closed}
        txOptions={{ count }}
        color="darkGrey"
        hitSlop={8}
        onPress={onPress}
      />
    </Box>
  )
}

const styles = StyleSheet.create({
  bar: {
    height: SHOW_HIDE_REPLIES_CONTAINER_HEIGHT,
    alignItems: 'flex-start',
    justifyContent: 'center',
    marginLeft: getIndentForDepth(1) + moderateScale(32),
  },
})
