import { EventShareCard } from 'app/components/media/event-share-card'
import { EventAvatar } from 'app/design-system/components/atoms/avatar'
import { Panel } from 'app/design-system/components/molecules/panel'
import type { Event } from 'app/models/event-store/event'
import { goToEventDetailsScreen } from 'app/navigators/go-to'
import { moderateScale } from 'app/theme/scale'
import { formatDate } from 'app/utils/dates'
import { observer } from 'mobx-react-lite'
import { StyleSheet, View } from 'react-native'

interface EventProps {
  event: Event
}

/** An event in a list: what runs now stands out, and a draft shows both of its looks. */
export const EventItem = observer(function EventItem({ event }: EventProps) {
  const { published, hasStarted, hasEnded } = event
  const isOngoing = hasStarted && !hasEnded
  return (
    <View style={styles.item}>
      {published && isOngoing ? null : <SmallEventCard event={event} />}
      {published && !isOngoing ? null : <LargeEventCard event={event} />}
    </View>
  )
})

export const LargeEventCard = ({ event }: EventProps) => (
  <EventShareCard event={event} mediaBorderRadius onPress={() => goToEventDetailsScreen(null, { eventId: event.id })} />
)

const SmallEventCard = ({ event }: EventProps) => (
  <Panel
    leftComponent={<EventAvatar source={event.img_url} eventName={event.name} size={44} />}
    titleText={event.name}
    subTitleText={formatDate(event.start_timestamp, 'MMM D, h:mm A')}
    onPress={() => goToEventDetailsScreen(null, { eventId: event.id })}
    containerStyle={styles.small}
  />
)

const styles = StyleSheet.create({
  item: { gap: moderateScale(12), paddingHorizontal: moderateScale(20), paddingBottom: moderateScale(15) },
  small: { paddingHorizontal: 0 },
})
