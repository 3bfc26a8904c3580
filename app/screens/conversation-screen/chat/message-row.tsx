import { useNavigation } from '@react-navigation/native'
import { daysFromToday, isThisYear } from 'app/dates/calendar'
import { formatDate } from 'app/dates/dates'
import { Text, UserAvatar } from 'app/design-system'
import { goToProfileScreen } from 'app/go-to'
import { translate } from 'app/i18n/translate'
import type { ListedMessage } from 'app/models/direct-message-store/dm-message'
import { Pressable } from 'app/platform/touch/pressable'
import { Box } from 'app/platform/views/box'
import { themePalette } from 'app/theme'
import { moderateScale } from 'app/theme/scale'
import { observer } from 'mobx-react-lite'
import { memo, useState } from 'react'
import { StyleSheet } from 'react-native'
import { DMBubble } from './bubble'

const AVATAR = 36

interface Props {
  message: ListedMessage
  older?: ListedMessage
  newer?: ListedMessage
  isOwn: boolean
  /** New messages begin below it. */
  isLastSeen: boolean
  /** Shows the time at which the message was sent. */
  isTapped: boolean
  /** Shows the sender's name. With only two people, the side is enough. */
  isNamed?: boolean
}

const isSameDay = (one: ListedMessage, other?: ListedMessage) =>
  one.createdAt?.toDateString() === other?.createdAt?.toDateString()

function nameOfDay(date: Date) {
  if (daysFromToday(date) === 0) return translate('directMessageScreen.today')
  if (daysFromToday(date) === -1) return translate('directMessageScreen.yesterday')
  return formatDate(date, isThisYear(date) ? 'dddd, MMMM D' : 'MMMM D, YYYY')
}

/** A message. The last of several by one sender has their picture, and the first of a day has the date above it. */
export const MessageRow = memo(function MessageRow({
  message,
  older,
  newer,
  isOwn,
  isLastSeen,
  isTapped,
  isNamed,
}: Props) {
  const { createdAt, user } = message
  const isLastOfSender = !newer || newer.user._id !== user._id || !isSameDay(message, newer)
  const isFirstOfDay = createdAt && !isSameDay(message, older)
  const name = isNamed && !isOwn && (isFirstOfDay || older?.user._id !== user._id) ? user.username : undefined
  // Most rows need no wrapper: long chats have thousands. Once added, it stays: a remounted row would lose the focus.
  const [isFramed, setIsFramed] = useState(false)
  if (!isFramed && (isFirstOfDay || isLastSeen || name)) setIsFramed(true)
  const row = (
    <Box testID="DMChatMessage.View" style={[styles.row, isOwn && styles.own, isLastOfSender && styles.lastOfSender]}>
      {isLastOfSender ? (
        <Sender {...user} />
      ) : (
        <Box
          role="img"
          aria-label={user.username ?? translate('common.user')}
          aria-live="off" // otherwise read aloud when the picture moves to the next message
          style={styles.noAvatar}
        />
      )}
      <DMBubble currentMessage={message} position={isOwn ? 'right' : 'left'} isTapped={isTapped} />
    </Box>
  )
  if (!isFramed) return row
  return (
    <Box>
      {isFirstOfDay ? <Day date={createdAt} /> : null}
      {name ? (
        // Screen readers already get the sender's name with each message.
        <Box aria-hidden>
          <Text text={name} fontPreset="TINY_MEDIUM" color="grey" numberOfLines={1} style={styles.name} />
        </Box>
      ) : null}
      {row}
      {isLastSeen && newer ? (
        <Box style={styles.news}>
          <Box style={styles.line} />
          <Text tx="common.new" style={styles.new} testID="DMChatMessage.Text" />
        </Box>
      ) : null}
    </Box>
  )
})

const Day = observer(({ date }: { date: Date }) => (
  <Text text={nameOfDay(date)} fontPreset="TINY_MEDIUM" color="grey" textAlign="center" style={styles.day} />
))

function Sender({ _id: userId, username, avatar }: ListedMessage['user']) {
  const navigation = useNavigation()
  return (
    <Pressable
      role="button"
      accessibilityLabel={username ?? translate('directMessageScreen.viewProfile')}
      disabled={!userId} // has deleted their account
      onPress={() => goToProfileScreen(navigation, { userId, username, profilePicUrl: avatar })}
    >
      <UserAvatar source={avatar} username={username} size={AVATAR} />
    </Pressable>
  )
}

const styles = StyleSheet.create({
  day: { marginTop: moderateScale(16), marginBottom: moderateScale(10) },
  row: { flexDirection: 'row', alignItems: 'flex-end', gap: 8, paddingHorizontal: 10 },
  own: { flexDirection: 'row-reverse' },
  lastOfSender: { marginBottom: moderateScale(8) },
  name: { marginLeft: moderateScale(AVATAR) + 26, marginRight: 20, marginBottom: 2 },
  noAvatar: { width: moderateScale(AVATAR) },
  news: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 10, marginVertical: moderateScale(4) },
  line: { flex: 1, height: 1, backgroundColor: themePalette.newRed },
  new: { fontSize: moderateScale(12), lineHeight: moderateScale(16), fontWeight: '600', color: themePalette.newRed },
})
