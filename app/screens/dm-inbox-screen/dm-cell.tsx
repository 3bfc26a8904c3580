import { DMIcon } from 'app/components/dm-icon'
import { formatDMInboxDate } from 'app/dates/dates'
import { Icon, PressableOpacity, Text, VerifiedText } from 'app/design-system'
import { UnreadDot } from 'app/design-system/components/atoms/unread-dot'
import { goToDMScreen } from 'app/go-to'
import { translate } from 'app/i18n/translate'
import type { DirectMessageContext } from 'app/models/direct-message-store/direct-message-context'
import { useStores } from 'app/models/root-store/root-store-context'
import { palette } from 'app/theme/design-system'
import { moderateScale } from 'app/theme/scale'
import { observer } from 'mobx-react-lite'
import { StyleSheet, View } from 'react-native'

/** The row of a conversation; a press opens it. */
export const DMCell = observer(function DMCell({ dmContext }: { dmContext: DirectMessageContext }) {
  const { notificationsStore } = useStores()
  const { id, newest, title, titleVerified, name, subtext } = dmContext
  const isMuted = notificationsStore.isMuted('direct-message-context', id)
  return (
    <PressableOpacity
      onPress={() => goToDMScreen(undefined, { dmContextId: id })}
      testID="DMInbox.DMCell"
      style={styles.cell}
    >
      <View style={styles.mark}>{newest.isUnread ? <UnreadDot /> : null}</View>
      <DMIcon dmContext={dmContext} />
      <View style={styles.texts}>
        <View style={styles.line}>
          <View style={styles.names}>
            <VerifiedText
              text={name || title}
              verified={titleVerified}
              numberOfLines={1}
              fontPreset={newest.isUnread ? 'CALLOUT_MEDIUM' : 'CALLOUT_BOOK'}
            />
            {subtext ? <Text text={subtext} numberOfLines={1} fontPreset="TINY_BOOK" color="grey" /> : null}
          </View>
          {newest.time ? <Text text={formatDMInboxDate(newest.time)} fontPreset="TINY_BOOK" color="grey" /> : null}
          <Icon icon="grayCarrot" size={16} color="grey" />
        </View>
        <View style={styles.line}>
          <Text
            text={newest.text || translate('directMessageScreen.notSent')}
            numberOfLines={1}
            fontPreset="SUBBODY_BOOK"
            color={newest.isUnread ? 'black' : 'grey'}
            style={styles.message}
          />
          <View style={!isMuted && styles.hidden}>
            <Icon icon="mute" size={16} color="grey" />
          </View>
        </View>
      </View>
    </PressableOpacity>
  )
})

/** The line between rows, aligned with their texts. */
export const DMCellSeparator = () => <View style={styles.separator} />

const styles = StyleSheet.create({
  cell: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: moderateScale(8),
    paddingVertical: moderateScale(12),
    paddingHorizontal: moderateScale(10),
    backgroundColor: palette.white,
  },
  mark: { width: moderateScale(6) },
  texts: { flex: 1, gap: moderateScale(4), marginLeft: moderateScale(4) },
  line: { flexDirection: 'row', alignItems: 'center', gap: moderateScale(8) },
  names: { flex: 1 },
  message: { flex: 1 },
  hidden: { opacity: 0 },
  separator: { height: 1, marginLeft: moderateScale(90), backgroundColor: palette.passiveGrey },
})
