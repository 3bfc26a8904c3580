import { Button } from 'app/components/legacy/button'
import { Icon } from 'app/components/legacy/icon'
import { IconButton } from 'app/design-system/components/atoms/icon-button'
import { NavigationBar } from 'app/design-system/components/molecules/navigation-bar'
import { goToCommunitySettingsScreen } from 'app/go-to'
import { translate } from 'app/i18n/translate'
import { palette } from 'app/theme/design-system'
import { moderateScale } from 'app/theme/scale'
import { clamp } from 'app/utils/numbers'
import { StyleSheet, View } from 'react-native'
import { type SharedValue, useDerivedValue } from 'react-native-reanimated'
import type { CommunityAccess } from './get-access'

interface CommunityBarProps extends HeaderRightControlProps {
  name?: string
  /** The name fades in while the header scrolls away. */
  headerHeight: number
  scroll: SharedValue<number>
}

export function CommunityBar({ name, headerHeight, scroll, ...controls }: CommunityBarProps) {
  const { access } = controls
  const opacity = useDerivedValue(
    () => (headerHeight ? clamp(scroll.value / headerHeight, 0, 1) : 0),
    [headerHeight, scroll],
  )
  return (
    <NavigationBar
      backgroundColor="white"
      leftPreset="back_button"
      titleText={name}
      titleOpacity={opacity}
      titleStyle={{ maxWidth: moderateScale(access.maySeeSettings ? 200 : 275) }}
      rightComponent={access.isBanned ? null : getHeaderRightControl(controls)}
    />
  )
}

interface HeaderRightControlProps {
  communityId: string
  access: CommunityAccess
  openMenu: () => void
}

const getHeaderRightControl = ({ communityId, access, openMenu }: HeaderRightControlProps) => (
  <View style={styles.controls}>
    {access.maySeeSettings ? (
      <Button
        preset="basic"
        onPress={() => goToCommunitySettingsScreen(null, { communityId })}
        accessibilityLabel={translate('communitySettings.title')}
        style={styles.gear}
      >
        <Icon icon="gear" size={20} />
      </Button>
    ) : null}
    <IconButton
      icon="ellipsis"
      size={18}
      color="grey"
      hitSlop={15}
      onPress={openMenu}
      accessibilityLabel={translate('communityMenu.title')}
    />
  </View>
)

const styles = StyleSheet.create({
  controls: { flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end', gap: moderateScale(12) },
  gear: {
    width: 40,
    height: 34,
    borderRadius: 7,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: palette.lightGrey,
  },
})
