import { Icon } from 'app/design-system/components/atoms/icon'
import { PressableOpacity } from 'app/design-system/components/atoms/pressable-opacity'
import { translate } from 'app/i18n/translate'
import { useStores } from 'app/models/root-store/root-store-context'
import { passFocus } from 'app/platform/accessibility/return-focus'
import { moderateScale } from 'app/theme/scale'
import { createHitSlop } from 'app/utils/hit-slop'
import { observer } from 'mobx-react-lite'
import { useEffect, useRef, useState } from 'react'
import type { View } from 'react-native'
import Animated, { useAnimatedStyle, useDerivedValue, useSharedValue, withTiming } from 'react-native-reanimated'
import { LOBBY_DETAIL_WIDGET_HEIGHT } from '../lobby-detail-widget/lobby-detail-widget.styles'
import { useLobbyEntry } from '../use-lobby-entry'
import { styles } from './create-button.styles'
import { FannedButton } from './fanned-button'

const TIMING = { duration: 250 }
const BOTTOM = moderateScale(24)
const ABOVE_WIDGET = moderateScale(30) + LOBBY_DETAIL_WIDGET_HEIGHT

interface CreateButtonProps {
  createPostOnPress?: () => void
  testID?: string
}

/** The floating action button, which fans out into "create a post" and "lobby". */
export const CreateButton = observer(function CreateButton({
  createPostOnPress,
  testID = 'Create',
}: CreateButtonProps) {
  const { isInLobby, lobbyWidgetExpanded } = useStores().lobbyStore
  const { enterLobby, sheet } = useLobbyEntry()
  const [isOpen, setIsOpen] = useState(false)
  const mainButton = useRef<View>(null)
  const fan = useDerivedValue<number>(() => withTiming(isOpen ? 1 : 0, TIMING), [isOpen])
  const bottom = useSharedValue(0)
  const risen = useAnimatedStyle(() => ({ bottom: bottom.value }))
  const turned = useAnimatedStyle(() => ({ transform: [{ rotate: `${fan.value * 45}deg` }] }))
  const greyed = useAnimatedStyle(() => ({ opacity: fan.value }))

  /** Moves the focus to the main button, since the pressed one is hidden below it. */
  const fold = () => {
    setIsOpen(false)
    passFocus(mainButton.current)
  }

  useEffect(() => {
    bottom.value = withTiming(lobbyWidgetExpanded ? ABOVE_WIDGET : BOTTOM, TIMING)
    setIsOpen(false)
  }, [bottom, lobbyWidgetExpanded])

  return (
    <Animated.View style={[styles.container, risen]} pointerEvents="box-none">
      <Animated.View style={[styles.above, turned]}>
        <PressableOpacity
          ref={mainButton}
          activeOpacity={0.7}
          hitSlop={createHitSlop(isOpen ? 0 : 30)} // else it would cover the fanned-out buttons
          onPress={() => setIsOpen(!isOpen)}
          aria-expanded={isOpen}
          accessibilityLabel={translate('common.create')}
          testID={`${testID}.MainButton`}
          style={styles.main}
        >
          <Animated.View style={[styles.grey, greyed]} />
          <Icon icon="lonePlus" size={20} color="white" />
        </PressableOpacity>
      </Animated.View>
      <FannedButton
        position={0}
        fan={fan}
        isOpen={isOpen}
        icon="pencil"
        accessibilityLabel={translate('createPostScreen.header')}
        testID={`${testID}.CreatePost`}
        onPress={() => {
          fold()
          createPostOnPress?.()
        }}
      />
      <FannedButton
        position={1}
        fan={fan}
        isOpen={isOpen}
        icon="people"
        accessibilityLabel={translate(isInLobby ? 'socialSideBar.viewLobby' : 'socialSideBar.createLobby')}
        testID={`${testID}.LobbyButton`}
        onPress={() => {
          fold()
          void enterLobby()
        }}
      />
      {sheet}
    </Animated.View>
  )
})
