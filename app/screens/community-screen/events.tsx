import { EventCard } from 'app/components/event-cards/event-card'
import { MyEventsSlider } from 'app/components/event-cards/my-events-slider'
import { useLoad } from 'app/components/use-load'
import { FlatList } from 'app/design-system/components/atoms/flat-list'
import { Text } from 'app/design-system/components/atoms/text'
import { TextButton } from 'app/design-system/components/atoms/text-button'
import { ListState } from 'app/design-system/components/molecules/list-state'
import { navigate } from 'app/go-to/navigate'
import type { TxKey } from 'app/i18n/translate'
import type { Event } from 'app/models/event-store/event'
import { useParentScreenModel } from 'app/models/navigation-store/use-screen-model'
import { useStores } from 'app/models/root-store/root-store-context'
import { moderateScale } from 'app/theme/scale'
import { observer } from 'mobx-react-lite'
import type { PropsWithChildren } from 'react'
import { StyleSheet, View } from 'react-native'
import { getEventSections } from './get-event-sections'

/** The community's events: current ones in a slider, upcoming ones in a column, past ones on a separate page. */
export const Events = observer(function Events() {
  const { communityId } = useParentScreenModel('Community')
  const { eventStore } = useStores()
  const isLoaded = eventStore.userCommunityEvents.has(communityId)
  const { state, reload, isRefreshing, refresh } = useLoad(() => eventStore.fetchCommunityEvents(communityId))

  const { unpublished, current, upcoming, past } = getEventSections(eventStore.getEventsForCommunity(communityId))
  const pastLink = past.length ? (
    <TextButton
      tx="communityEvents.past"
      color="tolvaBlue"
      fontPreset="SMALL_MEDIUM"
      hitSlop={20}
      onPress={() => navigate('communityPastEventsScreen', { communityId })}
    />
  ) : null
  const rows = [
    ...(unpublished.length
      ? [
          <Title key="unpublished" tx="communityEvents.unpublished" />,
          <Slider key="unpublishedEventsSlider" events={unpublished} />,
        ]
      : []),
    <Title key="current" tx="communityEvents.current">
      {pastLink}
    </Title>,
    current.length ? (
      <Slider key="currentEventsSlider" events={current} />
    ) : (
      <Empty key="currentEventsEmpty" tx="communityEvents.currentEventsEmpty" />
    ),
    <Title key="upcoming" tx="communityEvents.upcoming" />,
    ...upcoming.map((event) => (
      <View key={event.id} style={styles.event}>
        <EventCard event={event} source="community" />
      </View>
    )),
    ...(upcoming.length ? [] : [<Empty key="upcomingEventsEmpty" tx="communityEvents.upcomingEventsEmpty" />]),
  ]
  return (
    <FlatList
      inStickyTabViewScreen
      showEdgeGradient
      refreshable
      refreshing={isRefreshing}
      onRefresh={refresh}
      data={isLoaded ? rows : [<ListState key="state" state={state} onRetry={reload} />]}
      keyExtractor={({ key }) => String(key)}
      renderItem={({ item }) => item}
    />
  )
})

const Title = ({ tx, children }: PropsWithChildren<{ tx: TxKey }>) => (
  <View style={styles.title}>
    <Text tx={tx} fontPreset="SMALL_MEDIUM" accessibilityRole="header" />
    {children}
  </View>
)

const Empty = ({ tx }: { tx: TxKey }) => <Text tx={tx} fontPreset="SMALL_MEDIUM" color="grey" textAlign="center" />

const Slider = ({ events }: { events: Event[] }) => (
  <View style={styles.slider}>
    <MyEventsSlider events={events} />
  </View>
)

const side = moderateScale(20)

const styles = StyleSheet.create({
  title: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingHorizontal: side,
    paddingTop: moderateScale(4),
    paddingBottom: moderateScale(15),
  },
  event: { paddingHorizontal: side, paddingBottom: moderateScale(15) },
  slider: { paddingBottom: moderateScale(15) },
})
