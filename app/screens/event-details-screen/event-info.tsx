import { type RouteProp, useRoute } from '@react-navigation/native'
import { EventJoinedModal } from 'app/components/event-cards/event-joined-modal'
import { FlatList } from 'app/design-system/components/atoms/flat-list'
import { showFailure } from 'app/dialogs/show-failure'
import type { Event } from 'app/models/event-store/event'
import { useStores } from 'app/models/root-store/root-store-context'
import type { RouteParams } from 'app/navigators/routes'
import { observer } from 'mobx-react-lite'
import { type ComponentType, use, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { EventCommentsSection } from './event-comments-section'
import { EventDetailsScreenContext } from './event-details-context'
import { EventInfoHeader } from './event-info-header'
import { EventRequirementsSection } from './event-requirements-section'
import { EventRewardsSection } from './event-rewards-section'
import { JoinBar } from './join-bar'

/** Sections by the names that links to them use. */
const sections: Record<string, ComponentType<{ event: Event }>> = {
  header: EventInfoHeader,
  rewards: EventRewardsSection,
  entryRequirements: EventRequirementsSection,
  comments: EventCommentsSection,
}
const names = Object.keys(sections)

/** The event's description, rewards, requirements and comments, with a button to join. */
export const EventInfo = observer(function EventInfo() {
  const { eventId } = use(EventDetailsScreenContext)
  const { params } = useRoute<RouteProp<RouteParams, 'eventDetailsScreen'>>()
  const { callbackStore, eventStore } = useStores()
  const event = eventStore.getEvent(eventId)
  const [isRefreshing, setIsRefreshing] = useState(false)
  const [barHeight, setBarHeight] = useState(0)
  if (!event) return null

  const refresh = async () => {
    setIsRefreshing(true)
    const result = await event.fetchEvent()
    setIsRefreshing(false)
    showFailure(result)
  }
  const joined = `show_event_joined_modal_${eventId}`
  const canJoin = !event.hasUserJoined && !event.eventJoinClosed && !event.hasEnded
  return (
    <View style={styles.tab}>
      <FlatList
        inStickyTabViewScreen
        data={names}
        renderItem={({ item }) => {
          const Section = sections[item] as ComponentType<{ event: Event }>
          return <Section event={event} />
        }}
        scrollToInitialItem={params.initialInfoSection}
        refreshable
        refreshing={isRefreshing}
        onRefresh={() => void refresh()}
        contentContainerStyle={{ paddingBottom: canJoin ? barHeight : 0 }}
      />
      {canJoin ? <JoinBar event={event} onHeight={setBarHeight} /> : null}
      <EventJoinedModal
        event={event}
        isVisible={callbackStore.checkCallback(joined)}
        closeOnPress={() => callbackStore.clearCallback(joined)}
      />
    </View>
  )
})

const styles = StyleSheet.create({ tab: { flex: 1 } })
