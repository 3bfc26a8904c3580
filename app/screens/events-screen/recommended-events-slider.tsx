import { CardRow } from 'app/components/event-cards/card-row'
import { EventCard } from 'app/components/event-cards/event-card'
import { Pills } from 'app/design-system/components/molecules/pills'
import type { Event } from 'app/models/event-store/event'
import { useStores } from 'app/models/root-store/root-store-context'
import { observer } from 'mobx-react-lite'
import { useEffect, useRef, useState } from 'react'
import { type FlatList, StyleSheet, View } from 'react-native'

/** Recommended events, with a filter for each game the user plays. */
export const RecommendedEventsSlider = observer(function RecommendedEventsSlider({
  events,
}: {
  events: readonly Event[]
}) {
  const { gameStore } = useStores()
  const row = useRef<FlatList<Event>>(null)
  const [chosen, setChosen] = useState<string[]>([])
  const mine = new Set(gameStore.userGamesArray.map(({ id }) => id))
  const names = events.flatMap(({ game_id, gameName }) => (game_id && gameName && mine.has(game_id) ? gameName : []))
  const games = [...new Set(names)]
  const filters = chosen.filter((name) => games.includes(name)) // the last event of a game may be over

  useEffect(() => row.current?.scrollToOffset({ offset: 0, animated: false }), [chosen])

  return (
    <View style={styles.section}>
      {games.length ? (
        <Pills
          pills={games.map((text) => ({ text }))}
          selectedIndicies={filters.map((name) => games.indexOf(name))}
          setSelectedIndicies={(places) => setChosen(places.flatMap((place) => games[place] ?? []))}
          testID="RecommendedEventsSlider.FilterPills"
        />
      ) : null}
      <CardRow
        ref={row}
        data={filters.length ? events.filter(({ gameName }) => filters.includes(gameName ?? '')) : events}
        renderItem={(event) => <EventCard event={event} size="small" showSaveButton source="events-tab" />}
      />
    </View>
  )
})

const styles = StyleSheet.create({ section: { gap: 10 } })
