import { useFocusEffect } from '@react-navigation/native'
import { MyEventsSlider, ViewAllEvents } from 'app/components/event-cards/my-events-slider'
import { OVERLAY_SPACE } from 'app/components/screen'
import { useEventsClock } from 'app/components/use-event-clock'
import { useLoad } from 'app/components/use-load'
import { List } from 'app/design-system/components/atoms/list'
import { Text } from 'app/design-system/components/atoms/text'
import { ListState } from 'app/design-system/components/molecules/list-state'
import { type TxKey, txKey } from 'app/i18n/translate'
import { useStores } from 'app/models/root-store/root-store-context'
import { trackHeapEvent } from 'app/platform/telemetry/analytics'
import { moderateScale } from 'app/theme/scale'
import { observer } from 'mobx-react-lite'
import { type ReactElement, useCallback } from 'react'
import { StyleSheet, View } from 'react-native'
import { FeaturedEvents } from './featured-events'
import { RecommendedEventsSlider } from './recommended-events-slider'

interface Section {
  id: string
  titleTx: TxKey
  titleEnd?: ReactElement
  row: ReactElement
}

/** The user's own, the featured and the recommended events, each in a row of cards. */
export const EventSections = observer(function EventSections() {
  const { eventStore } = useStores()
  const { state, reload, isRefreshing, refresh } = useLoad(eventStore.fetchEventsTabEvents)
  useFocusEffect(useCallback(() => trackHeapEvent('events-tab-page-viewed'), []))

  const { userEvents, featuredEvents, recommendedEvents, hasMoreUserEvents, myEventsTitle } = eventStore
  useEventsClock([...userEvents, ...featuredEvents, ...recommendedEvents], reload)
  const sections: (Section | false)[] = [
    userEvents.length > 0 && {
      id: 'my',
      titleTx: getUserEventsSectionTitle(myEventsTitle),
      titleEnd: <ViewAllEvents hitSlop={20} />,
      row: <MyEventsSlider events={userEvents.slice()} hasMoreEvents={hasMoreUserEvents} testID="Events.MyEvents" />,
    },
    featuredEvents.length > 0 && {
      id: 'featured',
      titleTx: 'eventsScreen.featuredSectionHeader',
      row: <FeaturedEvents events={featuredEvents.slice()} />,
    },
    recommendedEvents.length > 0 && {
      id: 'recommended',
      titleTx: 'eventsScreen.recommendedSectionHeader',
      row: <RecommendedEventsSlider events={recommendedEvents.slice()} />,
    },
  ]
  return (
    <View testID="Events.SectionList" style={styles.list}>
      <List
        data={sections.filter((section) => section !== false)}
        keyExtractor={({ id }) => id}
        getItemType={({ id }) => id}
        renderItem={({ item }) => <EventsSection {...item} />}
        refreshing={isRefreshing}
        onRefresh={refresh}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.end}
        ListEmptyComponent={<ListState state={state} onRetry={reload} tx="eventsScreen.noEventsToShow" />}
      />
    </View>
  )
})

/** The server names the last part of the key. */
const getUserEventsSectionTitle = (myEventsTitle?: string | null) =>
  txKey(`eventsScreen.${myEventsTitle || 'myEvents'}`)

const EventsSection = ({ titleTx, titleEnd, row }: Omit<Section, 'id'>) => (
  <View>
    <View testID={`${titleTx}.SectionHeader`} style={styles.title}>
      <Text
        tx={titleTx}
        fontFamily="medium"
        fontSize="small"
        accessibilityRole="header"
        testID={`${titleTx}.SectionHeader.Text`}
      />
      {titleEnd}
    </View>
    {row}
  </View>
)

const styles = StyleSheet.create({
  list: { flex: 1 },
  end: { paddingBottom: OVERLAY_SPACE },
  title: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: moderateScale(20),
    paddingTop: moderateScale(20),
    paddingBottom: moderateScale(10),
  },
})
