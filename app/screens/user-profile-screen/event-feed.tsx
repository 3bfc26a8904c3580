import { EventFeed } from 'app/components/event-cards/event-feed'
import { EventListCard } from 'app/components/event-cards/event-list-card'
import type { Event } from 'app/models/event-store/event'
import { useParentScreenModel } from 'app/models/navigation-store/use-screen-model'
import { moderateScale } from 'app/theme/scale'
import { StyleSheet, View } from 'react-native'

/** The events that somebody takes part in, by when they are. */
export const UserProfileEventFeed = () => (
  <EventFeed page={useParentScreenModel('UserProfile')} renderEvent={renderEvent} />
)

const renderEvent = (event: Event) => (
  <View style={styles.event}>
    <EventListCard event={event} showJoined={false} />
  </View>
)

const styles = StyleSheet.create({
  event: { paddingHorizontal: moderateScale(20), paddingBottom: moderateScale(15) },
})
