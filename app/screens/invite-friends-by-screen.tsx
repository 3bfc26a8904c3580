import { Screen } from 'app/components/screen'
import { NavigationBar } from 'app/design-system/components/molecules/navigation-bar'
import { SpacerRow } from 'app/design-system/components/molecules/rows'
import { canOnlyCopyInvitation, inviteByShareSheet, inviteBySMS } from 'app/dialogs/invite'
import { show } from 'app/go-to/steps'
import type { ScreenProps } from 'app/navigators/routes'
import { palette } from 'app/theme/design-system'
import { SettingsRow } from './settings-screen/settings-row'

export const InviteFriendsByScreen = ({ navigation }: ScreenProps<'inviteFriendsByScreen'>) => (
  <Screen statusBarColor={palette.white} backgroundColor={palette.navBG} testID="InviteFriendsBy.Screen">
    <NavigationBar
      titleTx="settings.inviteFriends"
      leftPreset="back_button"
      leftTestID="Back"
      backgroundColor="white"
      testID="IFB.NavBar"
    />
    <SpacerRow />
    {canOnlyCopyInvitation ? null : (
      <>
        <SettingsRow
          titleTx="settings.inviteFromContacts"
          onPress={() => show(navigation, 'inviteFriendsScreen', { isOnboarding: false })}
          testID="IFB.InviteFromContacts"
        />
        <SettingsRow titleTx="settings.inviteBySMS" onPress={() => void inviteBySMS()} testID="IFB.InviteBySMS" />
      </>
    )}
    <SettingsRow
      titleTx={canOnlyCopyInvitation ? 'inviteFriends.copyInviteLink' : 'settings.inviteBy'}
      onPress={() => void inviteByShareSheet()}
      testID="IFB.InviteByEllipis"
    />
  </Screen>
)
