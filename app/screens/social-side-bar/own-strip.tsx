import { UserAvatar } from 'app/design-system/components/atoms/avatar'
import { IconButton } from 'app/design-system/components/atoms/icon-button'
import { PressableOpacity } from 'app/design-system/components/atoms/pressable-opacity'
import { Text } from 'app/design-system/components/atoms/text'
import { translate } from 'app/i18n/translate'
import { useStores } from 'app/models/root-store/root-store-context'
import { goToProfileScreen } from 'app/navigators/go-to'
import { type Navigation, show } from 'app/navigators/go-to/steps'
import { palette } from 'app/theme/design-system'
import { moderateScale } from 'app/theme/scale'
import { observer } from 'mobx-react-lite'
import { StyleSheet, View } from 'react-native'

/** The user among their people: a press leads to their own profile, or to the settings. */
export const OwnStrip = observer(function OwnStrip({ navigation }: { navigation: Navigation }) {
  const { userStore } = useStores()
  return (
    <PressableOpacity activeOpacity={0.5} onPress={() => goToProfileScreen(navigation)} style={styles.strip}>
      <UserAvatar
        size={60}
        source={userStore.getProfilePictureUri}
        username={userStore.username}
        onlineStatus="online"
      />
      <View style={styles.texts}>
        <Text text={userStore.getUsername} fontPreset="BODY_MEDIUM" numberOfLines={1} />
        <Text tx="common.online" fontPreset="SMALL_BOOK" color="grey" />
      </View>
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
