import { DrawerActions, NavigationContext } from '@react-navigation/native'
import { askToLeave } from 'app/dialogs/use-leave-guard'
import { goToAlertScreen } from 'app/go-to'
import { translate } from 'app/i18n/translate'
import { useStores } from 'app/models/root-store/root-store-context'
import { hideKeyboard } from 'app/platform/inputs/hide-keyboard'
import { moderateScale } from 'app/theme/scale'
import { withCount } from 'app/utils/text'
import { observer } from 'mobx-react-lite'
import { use } from 'react'
import { Keyboard, StyleSheet } from 'react-native'
import { UserAvatar } from '../../atoms/avatar'
import { BadgedView } from '../../atoms/badged-view'
import { Icon } from '../../atoms/icon'
import { IconButton } from '../../atoms/icon-button'
import { PressableOpacity, type PressableOpacityProps } from '../../atoms/pressable-opacity'

/** Overrides the accessory's own action. */
type Press = { onPress?: () => void }

export function NavBarBackButton({
  onPress,
  promptBeforeGoingBack = false,
}: Press & { promptBeforeGoingBack?: boolean }) {
  const navigation = use(NavigationContext)
  const leave = () => {
    if (Keyboard.isVisible()) hideKeyboard()
    navigation?.goBack()
  }

  return (
    <IconButton
      icon="grayCarrotLeft"
      color="tolvaBlue"
      size={20}
      hitSlop={30}
      accessibilityLabel={translate('common.back')}
      onPress={onPress ?? (promptBeforeGoingBack ? () => askToLeave(leave) : leave)}
    />
  )
}

/** Opens the friends drawer. */
function DrawerButton(props: Pick<PressableOpacityProps, 'onPress' | 'disabled' | 'style' | 'children'>) {
  const navigation = use(NavigationContext)
  const toggleDrawer = () => {
    hideKeyboard()
    navigation?.dispatch(DrawerActions.toggleDrawer())
  }
  return (
    <PressableOpacity
      hitSlop={30}
      accessibilityLabel={translate('common.friends')}
      {...props}
      onPress={props.onPress ?? toggleDrawer}
    />
  )
}

export const NavBarUserAvatar = observer(function NavBarUserAvatar(press: Press & { disabled?: boolean }) {
  const { userStore } = useStores()
  return (
    <DrawerButton {...press}>
      <UserAvatar size={32} source={userStore.getProfilePictureUri} username={userStore.username} />
    </DrawerButton>
  )
})

export const NavBarSocialSideBar = (press: Press & { disabled?: boolean }) => (
  <DrawerButton {...press} style={styles.sideBar}>
    <Icon icon="people" size={20} color="grey" />
  </DrawerButton>
)

export const NavBarNotifications = observer(function NavBarNotifications({ onPress }: Press) {
  const { notificationsStore } = useStores()
  const navigation = use(NavigationContext)
  const { totalUnreadCount: count } = notificationsStore
  return (
    <PressableOpacity
      hitSlop={10}
      onPress={onPress ?? (() => goToAlertScreen(navigation))}
      accessibilityLabel={withCount(translate('alertScreen.title'), count)}
      style={styles.notifications}
    >
      <BadgedView count={count} offset={styles.badge}>
        <Icon icon="alert" size={17} color="grey" testID="NavBarNotificationPreset" />
      </BadgedView>
    </PressableOpacity>
  )
})

const styles = StyleSheet.create({
  sideBar: { marginLeft: moderateScale(12) },
  notifications: { marginRight: moderateScale(11) },
  badge: { top: '-50%', left: '40%' },
})
