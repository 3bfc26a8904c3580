import { Screen } from 'app/components/screen'
import { NavigationBar } from 'app/design-system/components/molecules/navigation-bar'
import { SpacerRow, TextRow } from 'app/design-system/components/molecules/rows'
import { show } from 'app/navigators/go-to/steps'
import type { ScreenProps } from 'app/navigators/routes'
import { palette } from 'app/theme/design-system'
import { inviteByShareSheet, inviteBySMS } from 'app/utils/invite'

export const InviteFriendsByScreen = ({ navigation }: ScreenProps<'inviteFriendsByScreen'>) => (
  <Screen statusBarColor={palette.white} backgroundColor={palette.navBG} accessibilityLabel="InviteFriendsBy.Screen">
    <NavigationBar
      titleTx="settings.inviteFriends"
      leftIcon="grayCarrotLeft"
      leftIconSize={21}
      leftIconColor="tolvaBlue"
      leftAccessibilityLabel="Back"
      onLeftPress={navigation.goBack}
      backgroundColor="white"
      accessibilityLabel="IFB.NavBar"
    />
    <SpacerRow />
    <TextRow
      titleTx="settings.inviteFromContacts"
      rightIcon="grayCarrot"
      onPress={() => show(navigation, 'inviteFriendsScreen', { isOnboarding: false })}
      accessibilityLabel="IFB.InviteFromContacts"
    />
    <TextRow
      titleTx="settings.inviteBySMS"
      rightIcon="grayCarrot"
      onPress={inviteBySMS}
      accessibilityLabel="IFB.InviteBySMS"
    />
    <TextRow
      titleTx="settings.inviteBy"
      rightIcon="grayCarrot"
      onPress={inviteByShareSheet}
      accessibilityLabel="IFB.InviteByEllipis"
    />
  </Screen>
)
