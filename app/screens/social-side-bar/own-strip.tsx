import { UserInfoBar } from 'app/components/user-info-bar'
import { UserAvatar } from 'app/design-system/components/atoms/avatar'
import { IconButton } from 'app/design-system/components/atoms/icon-button'
import { PressableOpacity } from 'app/design-system/components/atoms/pressable-opacity'
import { goToProfileScreen } from 'app/go-to'
import { type Navigation, show } from 'app/go-to/steps'
import { translate } from 'app/i18n/translate'
import { useStores } from 'app/models/root-store/root-store-context'
import { palette } from 'app/theme/design-system'
import { moderateScale } from 'app/theme/scale'
import { observer } from 'mobx-react-lite'
import { StyleSheet } from 'react-native'

/** The signed-in user's row: opens their profile, or the settings. */
export const OwnStrip = observer(function OwnStrip({ navigation }: { navigation: Navigation }) {
  const { userStore, userStatusStore } = useStores()
  // The server may not have registered the user's presence yet.
  const status = userStatusStore.currentUserStatus
  return (
    <PressableOpacity
      activeOpacity={0.5}
      accessibilityLabel={translate('homeTabs.profile')}
      onPress={() => goToProfileScreen(navigation)}
      style={styles.strip}
    >
      <UserAvatar
        size={60}
        source={userStore.getProfilePictureUri}
        username={userStore.username}
        onlineStatus="online"
      />
      <UserInfoBar
        theme="dark"
        userName={userStore.getUsername}
        showOnlineStatus
        isOnline
        userStatus={status?.isOnline ? status.status_message : undefined}
        style={styles.texts}
      />
      <IconButton
        icon="settings"
        size={20}
        color="grey"
        hitSlop={20}
        accessibilityLabel={translate('settings.settings')}
        onPress={() => show(navigation, 'settingsStack', undefined)}
      />
    </PressableOpacity>
  )
})

const styles = StyleSheet.create({
  strip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: moderateScale(12),
    padding: moderateScale(20),
    backgroundColor: palette.white,
  },
  texts: { flex: 1 },
})
