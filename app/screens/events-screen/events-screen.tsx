import { GameConnectBanner } from 'app/components/game-connect-banner'
import { Screen } from 'app/components/screen'
import { NavigationBar } from 'app/design-system/components/molecules/navigation-bar'
import type { ScreenProps } from 'app/navigators/routes'
import { palette } from 'app/theme/design-system'
import { EventSections } from './event-sections'

export const EventsScreen = ({ navigation }: ScreenProps<'eventsScreen'>) => (
  <Screen statusBarColor={palette.navBG} testID="Events.Screen" screenOverlayOptions={{ showLobbyDetailWidget: true }}>
    <NavigationBar
      testID="Events.NavBar"
      leftPreset="social_side_bar"
      leftTestID="UserAvatar"
      titleTx="eventsScreen.events"
      rightPreset="notifications"
      rightTestID="Notifcations"
    />
    <GameConnectBanner source="events-tab" navigation={navigation} />
    <EventSections />
  </Screen>
)
