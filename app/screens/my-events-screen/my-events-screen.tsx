import { Screen } from 'app/components/screen'
import { TabView } from 'app/components/tab-view'
import { NavigationBar } from 'app/design-system/components/molecules/navigation-bar'
import { translate } from 'app/i18n/translate'
import { palette } from 'app/theme/design-system'
import { moderateScale } from 'app/theme/scale'
import { StyleSheet } from 'react-native'
import { JoinedEventsList, PastEventsList, SavedEventsList } from './event-lists'

/** All events that the user joined or saved. */
export const MyEventsScreen = () => (
  <Screen statusBarColor={palette.navBG}>
    <NavigationBar leftPreset="back_button" titleTx="eventsScreen.myEventsNav" rightPreset="notifications" />
    <TabView
      tabs={[
        { name: 'my.events.joined', title: translate('eventsScreen.joined'), component: JoinedEventsList },
        { name: 'my.events.saved', title: translate('eventsScreen.saved'), component: SavedEventsList },
        { name: 'my.events.past', title: translate('eventsScreen.past'), component: PastEventsList },
      ]}
      style={styles.tabs}
    />
  </Screen>
)

const styles = StyleSheet.create({ tabs: { marginTop: moderateScale(10) } })
