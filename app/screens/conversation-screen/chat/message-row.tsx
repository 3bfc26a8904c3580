import { useNavigation } from '@react-navigation/native'
import { Text, UserAvatar } from 'app/design-system'
import { translate } from 'app/i18n/translate'
import type { ChatListMessage } from 'app/models/direct-message-store/dm-message'
import { useStores } from 'app/models/root-store/root-store-context'
import { goToProfileScreen } from 'app/navigators/go-to'
import { Pressable } from 'app/platform/pressable'
import { themePalette } from 'app/theme'
import { moderateScale } from 'app/theme/scale'
import { daysFromToday, isThisYear } from 'app/utils/calendar'
import { formatDate } from 'app/utils/dates'
import { observer } from 'mobx-react-lite'
import { StyleSheet, View } from 'react-native'
import { DMBubble } from './bubble'

const AVATAR = 36

interface Props {
  message: ChatListMessage
  older?: ChatListMessage
  newer?: ChatListMessage
  /** New messages begin below it. */
  isLastSeen: boolean
}

const isSameDay = (one: ChatListMessage, other?: ChatListMessage) =>
  one.createdAt?.toDateString() === other?.createdAt?.toDateString()

function nameOfDay(date: Date) {
  if (daysFromToday(date) === 0) return translate('directMessageScreen.today')
  if (daysFromToday(date) === -1) return translate('directMessageScreen.yesterday')
  return formatDate(date, isThisYear(date) ? 'dddd, MMMM D' : 'MMMM D, YYYY')
}

/** A message with its sender's picture below the last of a row of theirs, and the day above the first of a day. */
export const MessageRow = observer(function MessageRow({ message, older, newer, isLastSeen }: Props) {
  const { userStore } = useStores()
  const navigation = useNavigation()
  const { createdAt, user } = message
  const isOwn = user._id === userStore.id
  const isLastOfSender = !newer || newer.user._id !== user._id || !isSameDay(message, newer)

  return (
    <View testID="DMChatMessage.View">
      {createdAt && !isSameDay(message, older) ? (
        <Text text={nameOfDay(createdAt)} fontPreset="TINY_MEDIUM" color="grey" textAlign="center" style={styles.day} />
      ) : null}
      <View style={[styles.row, isOwn && styles.own, isLastOfSender && styles.lastOfSender]}>
        {isLastOfSender ? (
          <Pressable
            role="button"
            accessibilityLabel={user.username ?? translate('directMessageScreen.viewProfile')}
            disabled={!user._id} // has deleted their account
            onPress={() =>
              goToProfileScreen(navigation, { userId: user._id, username: user.username, profilePicUrl: user.avatar })
            }
          >
            <UserAvatar source={user.avatar} username={user.username} size={AVATAR} />
          </Pressable>
        ) : (
          <View role="img" aria-label={user.username ?? translate('common.user')} style={styles.noAvatar} />
        )}
        <DMBubble currentMessage={message} position={isOwn ? 'right' : 'left'} />
      </View>
      {isLastSeen && newer ? (
        <View style={styles.news}>
          <View style={styles.line} />
          <Text tx="common.new" style={styles.new} testID="DMChatMessage.Text" />
        </View>
      ) : null}
    </View>
  )
})

const styles = StyleSheet.create({
  day: { marginTop: moderateScale(16), marginBottom: moderateScale(10) },
  row: { flexDirection: 'row', alignItems: 'flex-end', gap: 8, paddingHorizontal: 10 },
  own: { flexDirection: 'row-reverse' },
  lastOfSender: { marginBottom: moderateScale(8) },
  noAvatar: { width: moderateScale(AVATAR) },
  news: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 10, marginVertical: moderateScale(4) },
  line: { flex: 1, height: 1, backgroundColor: themePalette.newRed },
  new: { fontSize: moderateScale(12), lineHeight: moderateScale(16), fontWeight: '600', color: themePalette.newRed },
})
