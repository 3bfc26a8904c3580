import { FeedList } from 'app/components/feed-list'
import { Text } from 'app/design-system/components/atoms/text'
import type { TxKey } from 'app/i18n/translate'
import type { CommunityEvent } from 'app/models/community-store/community-screen'
import { useParentScreenModel } from 'app/models/navigation-store/use-screen-model'
import { moderateScale } from 'app/theme/scale'
import { observer } from 'mobx-react-lite'
import { useEffect } from 'react'
import { StyleSheet } from 'react-native'
import { EventItem } from './event-item'

type Row = { id: string; type: 'title'; titleTx: TxKey } | { id: string; type: 'event'; event: CommunityEvent }

/** The community's events in one list, by when they are. */
export const CommunityEventsFeed = observer(function CommunityEventsFeed() {
  const page = useParentScreenModel('Community')
  const { pastEventsPagination: past, ongoingEventsPagination, upcomingEventsPagination } = page

  useEffect(() => void page.refreshEvents(), [page])

  const section = (name: string, titleTx: TxKey, events: readonly CommunityEvent[]): Row[] =>
    events.length
      ? [
          { id: name, type: 'title', titleTx },
          ...events.map((event): Row => ({ id: `${name}-${event.id}`, type: 'event', event })),
        ]
      : []
  return (
    <FeedList
      inCollapsibleTabView
      feedData={[
        ...section('unpublished', 'communityEvents.unpublished', page.unpublishedEvents),
        ...section('ongoing', 'communityEvents.ongoing', page.ongoingEvents),
        ...section('upcoming', 'communityEvents.upcoming', page.upcomingEvents),
        ...section('past', 'communityEvents.past', page.pastEvents),
      ]}
      renderItem={renderRow}
      isLoading={past.isLoading ?? false}
      isRefreshing={[past, ongoingEventsPagination, upcomingEventsPagination].some((pages) => pages.isRefreshing)}
      isEndOfFeed={past.isEndOfFeed ?? false}
      fetchFeedContent={() => page.fetchPastEvents()}
      refreshFeedContent={() => page.refreshEvents()}
      onEndReachedThreshold={1.5}
      intitialNumToRender={20}
      emptyTx="eventsScreen.noEventsToShow"
      showsVerticalScrollIndicator={false}
      contentContainerStyle={styles.list}
    />
  )
})

const renderRow = ({ item }: { item: Row }) =>
  item.type === 'event' ? (
    <EventItem event={item.event} />
  ) : (
    <Text tx={item.titleTx} fontPreset="CALLOUT_BOLD" accessibilityRole="header" style={styles.title} />
  )

const styles = StyleSheet.create({
  list: { paddingBottom: moderateScale(20) },
  title: { marginLeft: moderateScale(20), marginTop: moderateScale(15), marginBottom: moderateScale(15) },
})
