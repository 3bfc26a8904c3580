import { NavigationContext } from '@react-navigation/native'
import { formatEngagementStats } from 'app/components/media/format-engagement-stats'
import { TextButton } from 'app/design-system/components/atoms/text-button'
import { goToApplauseScreen } from 'app/go-to'
import type { Comment } from 'app/models/records/comment'
import { Box } from 'app/platform/views/box'
import { moderateScale } from 'app/theme/scale'
import { observer } from 'mobx-react-lite'
import { use } from 'react'
import { StyleSheet } from 'react-native'
import { getCommentFooterStyle } from './comment-layout'

interface CommentFooterProps {
  item: Comment
  isReplying: boolean
  canReply: boolean
  onReply?: () => void
}

export const CommentFooter = observer(function CommentFooter({
  item,
  isReplying,
  canReply,
  onReply,
}: CommentFooterProps) {
  const navigation = use(NavigationContext)
  const { totalApplauseCount } = item.engagementData
  return (
    <Box style={[styles.footer, getCommentFooterStyle(item.depth)]}>
      {totalApplauseCount > 0 ? (
        <TextButton
          tx="applauseScreen.applauseCount"
          txOptions={{ applauseCount: formatEngagementStats(totalApplauseCount) }}
          color="darkGrey"
          hitSlop={8}
          onPress={() => goToApplauseScreen(navigation, { object_type: 'user-comment', object_id: item.id })}
        />
      ) : null}
      {canReply ? (
        <TextButton
          tx={isReplying ? 'comments.replying' : 'comments.reply'}
          color="darkGrey"
          hitSlop={8}
          disabled={isReplying || !onReply}
          onPress={onReply}
        />
      ) : null}
    </Box>
  )
})

const styles = StyleSheet.create({ footer: { flexDirection: 'row', gap: moderateScale(16) } })
