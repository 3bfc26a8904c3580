import { Text } from 'app/design-system'
import { translate } from 'app/i18n/translate'
import type { ChatListMessage } from 'app/models/direct-message-store/dm-message'
import { useStores } from 'app/models/root-store/root-store-context'
import { IS_WEB } from 'app/platform/constants'
import { MoreButton } from 'app/platform/more-button'
import { Pressable } from 'app/platform/pressable'
import { palette } from 'app/theme/design-system'
import { moderateScale } from 'app/theme/scale'
import { formatDMDate } from 'app/utils/dates'
import { observer } from 'mobx-react-lite'
import { StyleSheet, View } from 'react-native'
import { DMChatMessage } from './chat-message'
import { DMImage } from './message-image'
import { DMVideo } from './message-video'
import { DMSharedMedia } from './shared-media'

/** "right" is the user's own side. */
export type Position = 'left' | 'right'

interface Props {
  currentMessage?: ChatListMessage
  position: Position
}

/** A message of any kind: what it carries, and its text. A press on the text shows when it was sent. */
export const DMBubble = observer(function DMBubble({ currentMessage: message, position }: Props) {
  const { directMessageStore } = useStores()
  if (!message) return null
  const context = directMessageStore.getContext(message.originalDMMessage.direct_messages_context_id)
  const side = position === 'left' ? styles.left : styles.right
  if (message.archived) {
    return (
      <View style={[styles.column, side]}>
        <View style={styles.removed}>
          <Text tx="directMessageScreen.messageRemovedText" fontPreset="SUBBODY_BOOK" />
        </View>
      </View>
    )
  }

  const isTapped = context?.tappedMessageId === message._id
  const select = () => context?.setSelectedMessage(message)
  return (
    <View style={[styles.column, side]}>
      {message.image ? (
        <DMImage message={message} onLongPress={select} />
      ) : message.video ? (
        <DMVideo message={message} onLongPress={select} />
      ) : message.originalDMMessage.hasUserMediaContent ? (
        <DMSharedMedia message={message} onLongPress={select} />
      ) : null}
      {isTapped && message.createdAt ? (
        <Text text={formatDMDate(message.createdAt)} color="grey" style={styles.time} />
      ) : null}
      {message.text ? (
        <Pressable
          onPress={() => context?.setTappedMessageId(isTapped ? null : message._id)}
          onLongPress={select}
          focusable={!IS_WEB} // there is the "More" button
          accessibilityLabel={IS_WEB ? undefined : `${message.user.username ?? ''}: ${message.text}`}
          style={[styles.bubble, position === 'left' ? styles.theirs : styles.own]}
        >
          <DMChatMessage text={message.text} position={position} />
        </Pressable>
      ) : null}
      {message.text || position === 'right' ? (
        <MoreButton of={message.text || translate('directMessageScreen.picture')} onPress={select} />
      ) : null}
    </View>
  )
})

const RADIUS = moderateScale(16)

const styles = StyleSheet.create({
  column: { width: '80%', gap: moderateScale(4), marginBottom: moderateScale(4) },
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
