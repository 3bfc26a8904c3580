import { EventCard } from 'app/components/event-cards/event-card'
import { EventListCard } from 'app/components/event-cards/event-list-card'
import type { Event } from 'app/models/event-store/event'
import { moderateScale } from 'app/theme/scale'
import { observer } from 'mobx-react-lite'
import { StyleSheet, View } from 'react-native'

/** An event in a list: a large card while it runs, otherwise a list card. Unpublished events show both. */
export const EventItem = observer(function EventItem({ event }: { event: Event }) {
  const { published, hasStarted, hasEnded } = event
  const isOngoing = hasStarted && !hasEnded
  return (
    <View style={styles.item}>
      {published && isOngoing ? null : <EventListCard event={event} />}
      {published && !isOngoing ? null : <EventCard event={event} source="community" />}
    </View>
  )
})

const styles = StyleSheet.create({
  item: { gap: moderateScale(12), paddingHorizontal: moderateScale(20), paddingBottom: moderateScale(15) },
})
