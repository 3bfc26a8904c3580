import { NavigationContext } from '@react-navigation/native'
import { CommentItem } from 'app/components/comment-item'
import { CollapsibleCell } from 'app/design-system/components/atoms/collapsible-cell'
import { Panel } from 'app/design-system/components/molecules/panel'
import { SpacerRow } from 'app/design-system/components/molecules/rows'
import { goToCommentScreen } from 'app/go-to'
import type { Event } from 'app/models/event-store/event'
import { Pressable } from 'app/platform/touch/pressable'
import { observer } from 'mobx-react-lite'
import { use } from 'react'
import { StyleSheet, View } from 'react-native'

/** The best comment, and the way to all. */
export const EventCommentsSection = observer(function EventCommentsSection({ event }: { event: Event }) {
  const navigation = use(NavigationContext)
  const { id, engagementData, topComment } = event
  const open = () => goToCommentScreen(navigation, { objectId: id, objectType: 'event' })
  return (
    <>
      <CollapsibleCell
        tx="eventDetails.commentsCount"
        txOptions={{ count: engagementData?.commentCount ?? 0 }}
        isCollapsed={false}
      >
        <View style={styles.body}>
          {topComment ? (
            <Pressable accessibilityRole="button" onPress={open}>
              <CommentItem item={topComment} showApplause={false} disableTouches indentDepth={false} onReply={open} />
            </Pressable>
          ) : (
            <Panel titleTx="eventDetails.addComment" titleColor="grey" titleFontSize="body" onPress={open} />
          )}
        </View>
      </CollapsibleCell>
      <SpacerRow />
    </>
  )
})

const styles = StyleSheet.create({ body: { flex: 1 } })
