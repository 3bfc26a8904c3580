import { formatEventTime } from 'app/dates/event-times'
import { hasPassed } from 'app/dates/has-passed'
import { Icon } from 'app/design-system/components/atoms/icon'
import { Text } from 'app/design-system/components/atoms/text'
import type { Event } from 'app/models/event-store/event'
import { makeAlpha, palette } from 'app/theme/design-system'
import { moderateScale } from 'app/theme/scale'
import { observer } from 'mobx-react-lite'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'

/** Whether the user hasn't joined yet and joining closes before the event ends. */
export const hasJoinBy = (event?: Event) =>
  Boolean(
    event?.join_closes_at && !event.hasUserJoined && event.join_closes_at.getTime() !== event.end_timestamp?.getTime(),
  )

interface EventJoinByChipProps {
  event?: Event
  containerStyle?: StyleProp<ViewStyle>
}

export const EventJoinByChip = observer(function EventJoinByChip({ event, containerStyle }: EventJoinByChipProps) {
  const closes = event?.join_closes_at
  if (!closes || !hasJoinBy(event)) return null
  const label = hasPassed(closes)
    ? ({ tx: 'eventDetails.registrationClosed' } as const)
    : ({ tx: 'eventDetails.joinByDate', txOptions: { date: formatEventTime(closes, 'deadline') } } as const)
  return (
    <View style={[styles.chip, containerStyle]}>
      <Icon icon="time" size={16} color="white" />
      <Text {...label} fontPreset="TINY_MEDIUM" color="white" />
    </View>
  )
})

const styles = StyleSheet.create({
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: moderateScale(7),
    paddingVertical: moderateScale(6),
    paddingHorizontal: moderateScale(10),
    borderRadius: 20,
    backgroundColor: makeAlpha(palette.grey, 0.7),
  },
})
