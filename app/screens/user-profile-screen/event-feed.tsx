import { EventFeed } from 'app/components/event-cards/event-feed'
import { EventListCard } from 'app/components/event-cards/event-list-card'
import { ExpandableEventStructuresSection } from 'app/components/event-structures'
import type { Event } from 'app/models/event-store/event'
import { sortEventStructures } from 'app/models/event-store/event-structures'
import { useParentScreenModel } from 'app/models/navigation-store/use-screen-model'
import { moderateScale } from 'app/theme/scale'
import { observer } from 'mobx-react-lite'
import { StyleSheet, View } from 'react-native'

/** The events that somebody takes part in, by when they are. */
export const UserProfileEventFeed = () => (
  <EventFeed page={useParentScreenModel('UserProfile')} renderEvent={renderEvent} />
)

/** What has started or ended since is drawn anew. */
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
