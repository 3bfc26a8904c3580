import { GameConnectBanner } from 'app/components/game-connect-banner'
import { Screen } from 'app/components/screen'
import { tolvaSupportUrl } from 'app/config/links'
import { NavigationBar } from 'app/design-system/components/molecules/navigation-bar'
import { SpacerRow } from 'app/design-system/components/molecules/rows'
import {
  goGameVerificationScreen,
  goToLegalDocument,
  goToNotificationSettingsScreen,
  goToUserProfileEditScreen,
} from 'app/go-to'
import { show } from 'app/go-to/steps'
import { useStores } from 'app/models/root-store/root-store-context'
import type { ScreenProps } from 'app/navigators/routes'
import { openLink } from 'app/platform/links/open-link'
import { palette } from 'app/theme/design-system'
import { observer } from 'mobx-react-lite'
import { ScrollView } from 'react-native'
import { AppVersion } from './app-version'
import { confirmLogout } from './confirm-logout'
import { SettingsRow } from './settings-row'
import { VerifyAgeRow } from './verify-age-row'

type Page =
  | 'additionalConnectionsScreen'
  | 'inviteFriendsByScreen'
  | 'manualGameConnectScreen'
  | 'submitFeedbackScreen'
  | 'manageAccountScreen'
  | 'adminSettingsScreen'

export const UserSettingsScreen = observer(function UserSettingsScreen({ navigation }: ScreenProps<'settingsScreen'>) {
  const stores = useStores()
  const { adminStore, userStore } = stores
  const open = (page: Page) => () => show(navigation, page, undefined)

  return (
    <Screen backgroundColor={palette.navBG}>
      <NavigationBar leftPreset="back_button" titleTx="settings.settings" />
      <ScrollView testID="Settings.List">
        <GameConnectBanner source="user-settings-screen" navigation={navigation} />
        <SpacerRow />
        <SettingsRow
          titleText={userStore.username}
          titleNumberOfLines={1}
          subTitleTx="settings.editProfile"
          onPress={() => goToUserProfileEditScreen(navigation)}
        />
        <SpacerRow />
        <SettingsRow titleTx="settings.games" onPress={() => goGameVerificationScreen(navigation, { signUp: false })} />
        <SettingsRow titleTx="settings.additionalConnections" onPress={open('additionalConnectionsScreen')} />
        <SettingsRow titleTx="settings.inviteFriends" onPress={open('inviteFriendsByScreen')} />
        <VerifyAgeRow />
        <SpacerRow />
        <SettingsRow titleTx="settings.notifications" onPress={() => goToNotificationSettingsScreen(navigation)} />
        <SpacerRow />
        <SettingsRow titleTx="settings.manualGameConnection" onPress={open('manualGameConnectScreen')} />
        <SettingsRow titleTx="settings.getHelp" onPress={() => void openLink({ url: tolvaSupportUrl })} />
        <SettingsRow titleTx="settings.sendFeedback" onPress={open('submitFeedbackScreen')} />
        <SettingsRow titleTx="settings.privacyPolicy" onPress={() => goToLegalDocument(navigation, 'privacyPolicy')} />
        <SettingsRow titleTx="settings.manageAccount" onPress={open('manageAccountScreen')} />
        {userStore.isAdminUser || adminStore.loggedInAsDifferentUser ? (
          <>
            <SpacerRow />
            <SettingsRow titleTx="settings.admin" onPress={open('adminSettingsScreen')} />
          </>
        ) : null}
        <SpacerRow />
        <SettingsRow titleTx="settings.logOut" onPress={() => confirmLogout(stores)} />
        <AppVersion />
      </ScrollView>
    </Screen>
  )
})
