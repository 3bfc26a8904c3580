import { EventList } from 'app/components/event-cards/event-list'
import { Screen } from 'app/components/screen'
import { NavigationBar } from 'app/design-system/components/molecules/navigation-bar'
import { useStores } from 'app/models/root-store/root-store-context'
import type { ScreenProps } from 'app/navigators/routes'
import { palette } from 'app/theme/design-system'
import { moderateScale } from 'app/theme/scale'
import { observer } from 'mobx-react-lite'
import { useState } from 'react'
import { getEventSections } from './get-event-sections'

/** What the events tab has loaded of the past. */
export const CommunityPastEventsScreen = observer(function CommunityPastEventsScreen({
  route,
}: ScreenProps<'communityPastEventsScreen'>) {
  const { communityId } = route.params
  const { eventStore } = useStores()
  const [isRefreshing, setIsRefreshing] = useState(false)
  const refresh = async () => {
    setIsRefreshing(true)
    await eventStore.fetchCommunityEvents(communityId)
    setIsRefreshing(false)
  }
  return (
    <Screen statusBarColor={palette.navBG}>
      <NavigationBar leftPreset="back_button" titleTx="communityEvents.pastEvents" />
      <EventList
        events={getEventSections(eventStore.getEventsForCommunity(communityId)).past}
        refreshing={isRefreshing}
        refresh={() => void refresh()}
        contentContainerStyle={{ paddingTop: moderateScale(15) }}
      />
    </Screen>
  )
})
