import {
  actionNameOf,
  EventLeaderboardGroupRow,
  EventLeaderboardHeader,
  EventLeaderboardRow,
} from 'app/components/event-leaderboard'
import { EventStructurePanel } from 'app/components/event-structures'
import { FlatList } from 'app/design-system/components/atoms/flat-list'
import { Text } from 'app/design-system/components/atoms/text'
import { TabScrollView } from 'app/design-system/components/molecules/collapsible-tab-view'
import { ListState } from 'app/design-system/components/molecules/list-state'
import { LoadingView } from 'app/design-system/components/screen-layout'
import type { Event } from 'app/models/event-store/event'
import { useStores } from 'app/models/root-store/root-store-context'
import { moderateScale } from 'app/theme/scale'
import { observer } from 'mobx-react-lite'
import { use } from 'react'
import { StyleSheet } from 'react-native'
import { EventDetailsScreenContext } from './event-details-context'
import { StartCountdown, SyncingBand } from './results-bands'
import { getResultsItems, type ResultsItem } from './results-items'
import { ChallengesTitle, LeaderboardTitle } from './results-titles'
import { UnjoinedResultsPlaceholder } from './unjoined-results-placeholder'
import { useFreshResults } from './use-fresh-results'

/** The challenges and the leaderboard of an event, for those who take part. */
export const EventResults = observer(function EventResults() {
  const { eventId } = use(EventDetailsScreenContext)
  const event = useStores().eventStore.getEvent(eventId)
  const { state, refresh, retry } = useFreshResults(event)
  if (!event?.hasUserJoined) return <UnjoinedResultsPlaceholder event={event} />

  const items = getResultsItems(event)
  const hasNothing = items.every(({ type }) => type === 'COUNTDOWN_TIMER')
  if (hasNothing && (event.results || state === 'error'))
    return (
      <TabScrollView>
        {event.hasStarted ? null : <StartCountdown event={event} onStart={refresh} />}
        <ListState state={event.results ? 'done' : state} onRetry={retry} tx="common.listIsEmpty" />
      </TabScrollView>
    )
  return (
    <LoadingView flex={1} flexDirection="column" loading={!event.results || event.loadingJoin}>
      <FlatList
        inStickyTabViewScreen
        data={items}
        getItemType={({ type }) => type}
        renderItem={({ item }) => <ResultsRow item={item} event={event} onStart={refresh} />}
        renderFooter={<Total event={event} />}
      />
    </LoadingView>
  )
})

interface ResultsRowProps {
  item: ResultsItem
  event: Event
  onStart: () => void
}

function ResultsRow({ item, event, onStart }: ResultsRowProps) {
  switch (item.type) {
    case 'COUNTDOWN_TIMER':
      return <StartCountdown event={event} onStart={onStart} />
    case 'SYNCING_DATA_HEADER':
      return <SyncingBand />
    case 'CHALLENGES_TITLE_SECTION':
      return <ChallengesTitle event={event} />
    case 'CHALLENGE':
      return (
        <EventStructurePanel
          key={item.key}
          structure={item.structure}
          event={event}
          displayProgress={Boolean(event.hasUserJoined) && event.hasStarted}
        />
      )
    case 'LEADERBOARD_TITLE_SECTION':
      return <LeaderboardTitle event={event} structure={item.structure} />
    case 'LEADERBOARD_HEADER_ROW':
      return <EventLeaderboardHeader actionType={actionNameOf(item.structure)} />
    case 'PLAYER':
      return <EventLeaderboardRow result={item.result} unit={actionNameOf(item.structure)} />
    case 'GROUP':
      // The key collapses a recycled row.
      return (
        <EventLeaderboardGroupRow
          key={item.key}
          result={item.result}
          structureType={item.structure.displayType ?? ''}
          eventId={event.id}
          unit={actionNameOf(item.structure)}
        />
      )
  }
}

/** The size of a long leaderboard, of which the server only sends the top. */
const Total = observer(function Total({ event }: { event: Event }) {
  const { totalResultsCount, results = [] } = event.leaderboardStructures?.[0] ?? {}
  if ((totalResultsCount ?? 0) <= results.length) return null
  return (
    <Text
      tx="eventResults.leaderboardMoreCount"
      txOptions={{ count: totalResultsCount ?? 0 }}
      fontPreset="TINY_MEDIUM"
      color="lightGrey"
      textAlign="center"
      style={styles.total}
    />
  )
})

const styles = StyleSheet.create({ total: { padding: moderateScale(15) } })
