import { EventFeed } from 'app/components/event-cards/event-feed'
import { EventListCard } from 'app/components/event-cards/event-list-card'
import { ExpandableEventStructuresSection } from 'app/components/event-structures'
import type { Event } from 'app/models/event-store/event'
import { sortEventStructures } from 'app/models/event-store/event-structures'
import { useParentScreenModel } from 'app/models/navigation-store/use-screen-model'
import { moderateScale } from 'app/theme/scale'
import { observer } from 'mobx-react-lite'
import { StyleSheet, View } from 'react-native'

/** A user's events: ongoing, upcoming and past. */
export const UserProfileEventFeed = () => (
  <EventFeed page={useParentScreenModel('UserProfile')} renderEvent={renderEvent} />
)

/** An observer, so that it re-renders when the event starts or ends. */
const EventRow = observer(({ event }: { event: Event }) => (
  <View style={styles.event}>
    <EventListCard event={event} showJoined={false} />
    {event.hasStarted && !event.hasEnded ? (
      <ExpandableEventStructuresSection event={event} structures={sortEventStructures([...event.structures])} />
    ) : null}
  </View>
))

const renderEvent = (event: Event) => <EventRow event={event} />

const styles = StyleSheet.create({
  event: { paddingHorizontal: moderateScale(20), paddingBottom: moderateScale(15) },
})
