import { Screen } from 'app/components/screen'
import { FlatList } from 'app/design-system/components/atoms/flat-list'
import { NavigationBar } from 'app/design-system/components/molecules/navigation-bar'
import { useStores } from 'app/models/root-store/root-store-context'
import type { ScreenProps } from 'app/navigators/routes'
import { palette } from 'app/theme/design-system'
import { moderateScale } from 'app/theme/scale'
import { observer } from 'mobx-react-lite'
import { useState } from 'react'
import { EventItem } from './event-item'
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
      <FlatList
        refreshable
        refreshing={isRefreshing}
        onRefresh={() => void refresh()}
        data={getEventSections(eventStore.getEventsForCommunity(communityId)).past}
        renderItem={({ item }) => <EventItem event={item} />}
        contentContainerStyle={{ paddingTop: moderateScale(15) }}
      />
    </Screen>
  )
})
