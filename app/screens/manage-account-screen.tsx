import { Screen } from 'app/components/screen'
import { NavigationBar } from 'app/design-system/components/molecules/navigation-bar'
import { SpacerRow } from 'app/design-system/components/molecules/rows'
import { show } from 'app/go-to/steps'
import type { ScreenProps } from 'app/navigators/routes'
import { palette } from 'app/theme/design-system'
import { SettingsRow } from './settings-screen/settings-row'

export const ManageAccountScreen = ({ navigation }: ScreenProps<'manageAccountScreen'>) => (
  <Screen backgroundColor={palette.navBG}>
    <NavigationBar leftPreset="back_button" titleTx="settings.manageAccount" />
    <SpacerRow />
    <SettingsRow
      titleTx="deleteAccount.deleteAccount"
      titleStyle={{ color: palette.alertRed }}
      onPress={() => show(navigation, 'deleteAccountScreen', undefined)}
    />
  </Screen>
)
