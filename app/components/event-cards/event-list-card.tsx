import { Image } from 'app/design-system/components/atoms/image'
import { PressableOpacity } from 'app/design-system/components/atoms/pressable-opacity'
import { Text } from 'app/design-system/components/atoms/text'
import { goToEventDetailsScreen } from 'app/go-to'
import type { Event } from 'app/models/event-store/event'
import { palette } from 'app/theme/design-system'
import { moderateScale } from 'app/theme/scale'
import { observer } from 'mobx-react-lite'
import { StyleSheet, View } from 'react-native'
import { EventGameRow, EventTimeRow } from './event-time-row'

export const EVENT_LIST_CARD_IMAGE_HEIGHT = moderateScale(88)

interface EventListCardProps {
  event: Event
  /** Marks the event if the user has joined it. */
  showJoined?: boolean
}

/** An event in one row. */
export const EventListCard = observer(function EventListCard({ event, showJoined = true }: EventListCardProps) {
  return (
    <PressableOpacity
      pressInDelay={100}
      pressInAnimationDuration={150}
      onPress={() => goToEventDetailsScreen(null, { eventId: event.id })}
      style={styles.card}
    >
      <View style={styles.frame}>
        <Image source={event.img_url} resizeMode="cover" style={styles.picture} />
        {event.published ? null : <View style={styles.draftCorner} />}
      </View>
      <View style={styles.texts}>
        <Text text={event.name} fontPreset="SUBBODY_MEDIUM" numberOfLines={2} />
        <EventTimeRow event={event} showJoined={showJoined} />
        <EventGameRow event={event} />
      </View>
    </PressableOpacity>
  )
})

const height = EVENT_LIST_CARD_IMAGE_HEIGHT
const width = (height * 16) / 9
const corner = moderateScale(60)

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: 14 },
  frame: { width, height, borderRadius: 15, overflow: 'hidden', backgroundColor: palette.passiveGrey },
  picture: { width, height },
  draftCorner: {
    position: 'absolute',
    right: -corner / 2,
    bottom: -corner / 2,
    width: corner,
    height: corner,
    backgroundColor: palette.tolvaBlue,
    transform: [{ rotate: '45deg' }],
  },
  texts: { flex: 1, gap: moderateScale(6) },
})
