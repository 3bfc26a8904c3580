import { EventList } from 'app/components/event-cards/event-list'
import { Screen } from 'app/components/screen'
import { useLoad } from 'app/components/use-load'
import { ListState } from 'app/design-system/components/molecules/list-state'
import { NavigationBar } from 'app/design-system/components/molecules/navigation-bar'
import { useStores } from 'app/models/root-store/root-store-context'
import type { ScreenProps } from 'app/navigators/routes'
import { palette } from 'app/theme/design-system'
import { moderateScale } from 'app/theme/scale'
import { observer } from 'mobx-react-lite'
import { getEventSections } from './get-event-sections'

export const CommunityPastEventsScreen = observer(function CommunityPastEventsScreen({
  route,
}: ScreenProps<'communityPastEventsScreen'>) {
  const { communityId } = route.params
  const { eventStore } = useStores()
  const { past } = getEventSections(eventStore.getEventsForCommunity(communityId))
  const { state, reload, isRefreshing, refresh } = useLoad(() => eventStore.fetchCommunityEvents(communityId))
  return (
    <Screen statusBarColor={palette.navBG}>
      <NavigationBar leftPreset="back_button" titleTx="communityEvents.pastEvents" />
      {past.length ? (
        <EventList
          events={past}
          refreshing={isRefreshing}
          refresh={refresh}
          contentContainerStyle={{ paddingTop: moderateScale(15) }}
        />
      ) : (
        <ListState state={state} onRetry={reload} tx="eventsScreen.noPastEvents" />
      )}
    </Screen>
  )
})
