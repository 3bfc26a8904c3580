import { Text } from 'app/design-system/components/atoms/text'
import { goToLoginAsUserScreen } from 'app/go-to'
import { useStores } from 'app/models/root-store/root-store-context'
import { useAppWindow } from 'app/platform/window/safe-area'
import { palette } from 'app/theme/design-system'
import { moderateScale } from 'app/theme/scale'
import { clamp } from 'app/utils/numbers'
import { observer } from 'mobx-react-lite'
import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { Gesture, GestureDetector } from 'react-native-gesture-handler'
import Animated, { useAnimatedStyle, useSharedValue } from 'react-native-reanimated'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

const MARGIN = 10

/** Reminds an administrator whose account they are using; draggable. */
export const TestUserOverlay = observer(() => {
  const { userStore } = useStores()
  const screen = useAppWindow()
  const insets = useSafeAreaInsets()
  const [size, setSize] = useState({ width: 0, height: 0 })
  const place = useSharedValue({ x: MARGIN, y: screen.height / 2 })
  const look = useAnimatedStyle(() => ({ left: place.value.x, top: place.value.y }))

  const drag = Gesture.Pan()
    .runOnJS(true)
    .onChange(({ changeX, changeY }) => {
      const { x, y } = place.value
      place.value = {
        x: clamp(x + changeX, MARGIN, screen.width - MARGIN - size.width),
        y: clamp(y + changeY, insets.top + MARGIN, screen.height - insets.bottom - MARGIN - size.height),
      }
    })
  const press = Gesture.Tap()
    .runOnJS(true)
    .onEnd((_, isDone) => {
      if (isDone) goToLoginAsUserScreen()
    })

  return (
    <GestureDetector gesture={Gesture.Exclusive(drag, press)}>
      <Animated.View
        role="button"
        onLayout={({ nativeEvent }) => setSize(nativeEvent.layout)}
        style={[styles.badge, look]}
      >
        <Text
          tx="common.loggedInAs"
          txOptions={{ username: userStore.username }}
          fontPreset="SMALL_BOOK"
          color="white"
        />
      </Animated.View>
    </GestureDetector>
  )
})

const styles = StyleSheet.create({
  badge: {
    position: 'absolute',
    zIndex: 1,
    padding: moderateScale(8),
    borderRadius: moderateScale(4),
    backgroundColor: palette.tolvaBlue,
    opacity: 0.9,
  },
})
