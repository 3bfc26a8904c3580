import { formatDMDate } from 'app/dates/dates'
import { Text } from 'app/design-system'
import { translate } from 'app/i18n/translate'
import type { ListedMessage } from 'app/models/direct-message-store/dm-message'
import { useStores } from 'app/models/root-store/root-store-context'
import { MoreButton } from 'app/platform/accessibility/more-button'
import { IS_WEB } from 'app/platform/constants'
import { Pressable } from 'app/platform/touch/pressable'
import { Box } from 'app/platform/views/box'
import { palette } from 'app/theme/design-system'
import { moderateScale } from 'app/theme/scale'
import { observer } from 'mobx-react-lite'
import { StyleSheet } from 'react-native'
import { DMChatMessage } from './chat-message'
import { DMImage } from './message-image'
import { DMVideo } from './message-video'
import { DMSharedMedia } from './shared-media'

/** "right" is the user's own side. */
export type Position = 'left' | 'right'

interface Props {
  currentMessage?: ListedMessage
  position: Position
  /** Shows the time at which the message was sent. */
  isTapped?: boolean
}

/** A message's media or shared item, and its text. Pressing the text shows when it was sent. */
export function DMBubble({ currentMessage: message, position, isTapped = false }: Props) {
  const { directMessageStore } = useStores()
  if (!message) return null
  const side = position === 'left' ? styles.left : styles.right
  if (message.archived) {
    return (
      <Box style={[styles.column, side]}>
        <Box style={styles.removed}>
          <Text tx="directMessageScreen.messageRemovedText" fontPreset="SUBBODY_BOOK" />
        </Box>
      </Box>
    )
  }

  const { originalDMMessage: sent } = message
  const getContext = () => directMessageStore.getContext(sent?.direct_messages_context_id)
  const select = () => getContext()?.setSelectedMessage(message)
  return (
    <Box style={[styles.column, side]}>
      {message.image ? (
        <DMImage message={message} onLongPress={select} />
      ) : message.video ? (
        <DMVideo message={message} onLongPress={select} />
      ) : sent?.hasUserMediaContent ? (
        <DMSharedMedia message={sent} onLongPress={select} />
      ) : null}
      {isTapped && message.createdAt ? <SentAt date={message.createdAt} /> : null}
      {message.text ? (
        <Pressable
          onPress={() => getContext()?.setTappedMessageId(isTapped ? null : message._id)}
          onLongPress={select}
          focusable={!IS_WEB} // keyboard users have the "More" button
          accessibilityLabel={IS_WEB ? undefined : `${message.user.username ?? ''}: ${message.text}`}
          style={[styles.bubble, position === 'left' ? styles.theirs : styles.own]}
        >
          <DMChatMessage text={message.text} position={position} />
        </Pressable>
      ) : null}
      {sent && (message.text || position === 'right') ? (
        <MoreButton of={message.text || translate('directMessageScreen.picture')} onPress={select} />
      ) : null}
    </Box>
  )
}

const SentAt = observer(({ date }: { date: Date }) => (
  <Text text={formatDMDate(date)} color="grey" style={styles.time} />
))

const RADIUS = moderateScale(16)

const styles = StyleSheet.create({
  column: { position: 'relative', width: '80%', gap: moderateScale(4), marginBottom: moderateScale(4) },
  left: { alignItems: 'flex-start' },
  right: { alignItems: 'flex-end' },
  removed: {
    borderWidth: 1,
    borderColor: palette.black,
    borderRadius: 10,
    paddingVertical: moderateScale(8),
    paddingHorizontal: moderateScale(20),
  },
  time: { fontSize: moderateScale(12), lineHeight: moderateScale(14) },
  bubble: { maxWidth: '100%', borderRadius: RADIUS },
  theirs: { backgroundColor: palette.passiveGrey, borderBottomLeftRadius: 4 },
  own: { backgroundColor: palette.tolvaBlue, borderBottomRightRadius: 4 },
})
