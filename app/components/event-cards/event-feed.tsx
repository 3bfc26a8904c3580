import { FeedList } from 'app/components/feed-list'
import { Text } from 'app/design-system/components/atoms/text'
import type { TxKey } from 'app/i18n/translate'
import type { Event } from 'app/models/event-store/event'
import type { PaginationInfo } from 'app/models/helpers/pagination'
import { moderateScale } from 'app/theme/scale'
import { observer } from 'mobx-react-lite'
import { type ReactElement, useCallback, useEffect } from 'react'
import { StyleSheet } from 'react-native'

type Row = { id: string; type: 'title'; titleTx: TxKey } | { id: string; type: 'event'; event: Event }

/** The page's model, with past, ongoing and upcoming events. */
interface EventPages {
  pastEvents: readonly Event[]
  pastEventsPagination: PaginationInfo
  ongoingEvents: readonly Event[]
  ongoingEventsPagination: PaginationInfo
  upcomingEvents: readonly Event[]
  upcomingEventsPagination: PaginationInfo
  fetchPastEvents: () => Promise<unknown>
  refreshEvents: () => Promise<unknown>
}

interface EventFeedProps {
  page: EventPages
  /** Shown above the other events. */
  unpublishedEvents?: readonly Event[]
  /** Unpublished events failed to load. */
  missesUnpublished?: boolean
  renderEvent: (event: Event) => ReactElement
}

/** The events of a community or user, as one list in a tab of their page. */
export const EventFeed = observer(function EventFeed({
  page,
  unpublishedEvents = [],
  missesUnpublished = false,
  renderEvent,
}: EventFeedProps) {
  const { pastEventsPagination: past, ongoingEventsPagination, upcomingEventsPagination } = page

  useEffect(() => void page.refreshEvents(), [page])

  const hasFailed =
    missesUnpublished || [past, ongoingEventsPagination, upcomingEventsPagination].some((pages) => pages.hasFailed)

  const renderItem = useCallback(
    ({ item }: { item: Row }) =>
      item.type === 'event' ? (
        renderEvent(item.event)
      ) : (
        <Text tx={item.titleTx} fontPreset="CALLOUT_BOLD" accessibilityRole="header" style={styles.title} />
      ),
    [renderEvent],
  )
  return (
    <FeedList
      inCollapsibleTabView
      feedData={[
        ...section('unpublished', unpublishedEvents),
        ...section('ongoing', page.ongoingEvents),
        ...section('upcoming', page.upcomingEvents),
        ...section('past', page.pastEvents),
      ]}
      renderItem={renderItem}
      isLoading={past.isLoading ?? false}
      isRefreshing={[past, ongoingEventsPagination, upcomingEventsPagination].some((pages) => pages.isRefreshing)}
      isEndOfFeed={!hasFailed && (past.isEndOfFeed ?? false)} // the error shows below the events that have loaded
      hasFailed={hasFailed}
      fetchFeedContent={hasFailed ? page.refreshEvents : page.fetchPastEvents}
      refreshFeedContent={page.refreshEvents}
      onEndReachedThreshold={1.5}
      intitialNumToRender={20}
      emptyTx="eventsScreen.noEventsToShow"
      showsVerticalScrollIndicator={false}
      contentContainerStyle={styles.list}
    />
  )
})

const section = (name: 'unpublished' | 'ongoing' | 'upcoming' | 'past', events: readonly Event[]): Row[] =>
  events.length
    ? [
        { id: name, type: 'title', titleTx: `communityEvents.${name}` },
        ...events.map((event): Row => ({ id: `${name}-${event.id}`, type: 'event', event })),
      ]
    : []

const styles = StyleSheet.create({
  list: { paddingBottom: moderateScale(20) },
  title: { marginLeft: moderateScale(20), marginTop: moderateScale(15), marginBottom: moderateScale(15) },
})
