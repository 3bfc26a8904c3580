import { Icon } from 'app/design-system/components/atoms/icon'
import { Text } from 'app/design-system/components/atoms/text'
import { EventCountdownText } from 'app/design-system/components/molecules/countdown-text'
import type { Event } from 'app/models/event-store/event'
import { palette } from 'app/theme/design-system'
import { moderateScale } from 'app/theme/scale'
import { observer } from 'mobx-react-lite'
import { StyleSheet, View } from 'react-native'

interface EventTimeRowProps {
  event: Event
  showJoined?: boolean
}

/** When the event starts or ends, and whether the user has joined. Hidden once it has ended. */
export const EventTimeRow = observer(({ event, showJoined = true }: EventTimeRowProps) =>
  event.hasEnded ? null : (
    <View style={[styles.row, styles.wrapping]}>
      <View style={styles.row}>
        <Icon icon="calendar" size={12} color="lightGrey" />
        <EventCountdownText event={event} fontPreset="TINY_BOOK" color="black" style={styles.text} />
      </View>
      {showJoined && event.hasUserJoined ? (
        <View style={styles.row}>
          <View style={styles.dot} />
          <Text tx="eventDetails.joined" fontPreset="TINY_BOOK" color="onlineGreen" />
        </View>
      ) : null}
    </View>
  ),
)

export const EventGameRow = observer(({ event: { gameName } }: { event: Event }) =>
  gameName ? (
    <View style={styles.row}>
      <Icon icon="gamepadSolid" size={12} color="lightGrey" />
      <Text text={gameName} fontPreset="TINY_BOOK" numberOfLines={1} style={styles.text} />
    </View>
  ) : null,
)

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: moderateScale(7) },
  /** For large font sizes. */
  wrapping: { flexWrap: 'wrap' },
  text: { flexShrink: 1 },
  dot: { width: 3, height: 3, borderRadius: 1.5, backgroundColor: palette.lightGrey },
})
