import { useNavigation } from '@react-navigation/native'
import { goToHomeScreen } from 'app/go-to'
import { getActiveRouteName } from 'app/go-to/navigation-state'
import { translate } from 'app/i18n/translate'
import { useStores } from 'app/models/root-store/root-store-context'
import { UserSettingsNamespaces } from 'app/models/user-settings-store/user-settings-store'
import { withCount } from 'app/utils/text'
import { observer } from 'mobx-react-lite'
import { useRef } from 'react'
import type { GestureResponderEvent } from 'react-native'
import Animated from 'react-native-reanimated'
import { PressableOpacity } from '../../atoms/pressable-opacity'
import { styles } from './bottom-tab-button.styles'
import { Sparkle } from './sparkle'
import { TabIcon } from './tab-icon'
import { TabPicture } from './tab-picture'
import { useWobble } from './use-wobble'

export type Tab = 'home' | 'discover' | 'events' | 'messages' | 'profile'

type Props = {
  tab: Tab
  isSelected?: boolean
  onPress?: (event: GestureResponderEvent) => void
}

const { UI_FLAGS } = UserSettingsNamespaces
const HAS_TAPPED_EVENTS = 'has-tapped-events-tab'
const DOUBLE_PRESS_MS = 300

export const BottomTabButton = observer(function BottomTabButton({ tab, isSelected = false, onPress }: Props) {
  const { contentStore, directMessageStore, lobbyStore, userSettingsStore } = useStores()
  const navigation = useNavigation()
  const lastPress = useRef(Number.NEGATIVE_INFINITY)

  const isUnknown =
    tab === 'events' && userSettingsStore.settingForNamespaceAndKey(UI_FLAGS, HAS_TAPPED_EVENTS) !== true
  const isSparkling = isUnknown && !isSelected
  const wobble = useWobble(isSparkling)

  const unread = tab === 'messages' ? directMessageStore.unreadCount.unreadContextCount : 0

  /** Only on the home tab itself: a double tap from another tab just switches. */
  const isSecondPress = () => {
    const sinceLast = performance.now() - lastPress.current
    lastPress.current = isSelected ? performance.now() : Number.NEGATIVE_INFINITY
    return tab === 'home' && isSelected && sinceLast < DOUBLE_PRESS_MS
  }

  const returnToTop = () => {
    const isOnFeed = ['homeScreen', 'Home Tab'].includes(getActiveRouteName(navigation.getState()) ?? '')
    if (isOnFeed) contentStore.setHomeFeedScrollTop(true)
    else goToHomeScreen(navigation)
  }

  const press = (event: GestureResponderEvent) => {
    if (isSecondPress()) return returnToTop()
    onPress?.(event)
    if (isUnknown) void userSettingsStore.updateSettings(UI_FLAGS, { [HAS_TAPPED_EVENTS]: true })
    setTimeout(lobbyStore.collapseLobbyWidget, 200)
  }

  return (
    <PressableOpacity
      role="tab"
      aria-selected={isSelected}
      aria-label={withCount(translate(`homeTabs.${tab}`), unread)}
      onPress={press}
      style={styles.button}
    >
      <Animated.View style={wobble}>
        {tab === 'profile' ? <TabPicture isSelected={isSelected} /> : <TabIcon tab={tab} isSelected={isSelected} />}
      </Animated.View>
      {isSparkling ? <Sparkle /> : null}
    </PressableOpacity>
  )
})
