import { useNavigation } from '@react-navigation/native'
import { EventList } from 'app/components/event-cards/event-list'
import { useLoad } from 'app/components/use-load'
import { Button } from 'app/design-system/components/atoms/button'
import { Text } from 'app/design-system/components/atoms/text'
import { ListState } from 'app/design-system/components/molecules/list-state'
import { useStores } from 'app/models/root-store/root-store-context'
import { moderateScale } from 'app/theme/scale'
import { observer } from 'mobx-react-lite'
import { StyleSheet, View } from 'react-native'

const lists = {
  joined: { name: 'upcomingEvents', emptyTx: 'eventsScreen.noJoinedEvents' },
  saved: { name: 'savedEvents', emptyTx: 'eventsScreen.noSavedEvents' },
  past: { name: 'pastEvents', emptyTx: 'eventsScreen.noPastEvents' },
} as const

type ListType = keyof typeof lists

export const JoinedEventsList = () => <MyEvents type="joined" />
export const SavedEventsList = () => <MyEvents type="saved" />
export const PastEventsList = () => <MyEvents type="past" />

const MyEvents = observer(function MyEvents({ type }: { type: ListType }) {
  const { eventStore } = useStores()
  const events = eventStore[lists[type].name]
  const { state, reload, isRefreshing, refresh } = useLoad(() => eventStore.fetchMyEvents(false))

  if (!events.length)
    return (
      <ListState state={state} onRetry={reload}>
        <EmptyEventsList type={type} />
      </ListState>
    )
  return (
    <EventList
      events={events.slice()}
      refreshing={isRefreshing}
      refresh={refresh}
      contentContainerStyle={styles.list}
    />
  )
})

const EmptyEventsList = ({ type }: { type: ListType }) => {
  const page = useNavigation().getParent()
  return (
    <View style={styles.empty}>
      <Text tx={lists[type].emptyTx} fontFamily="bold" fontSize="callOut" textAlign="center" />
      <Text tx="eventsScreen.emptyListText" fontFamily="book" fontSize="subBody" textAlign="center" />
      <Button tx="eventsScreen.findEvents" preset="cta_small" theme="secondary_grey" onPress={() => page?.goBack()} />
    </View>
  )
}

const styles = StyleSheet.create({
  list: { paddingTop: moderateScale(15) },
  empty: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: moderateScale(20),
    padding: moderateScale(40),
  },
})
