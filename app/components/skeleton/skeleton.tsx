import { palette } from 'app/theme'
import { useEffect } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import Animated, {
  cancelAnimation,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated'

/** A grey shape that glows in the place of what is on its way. */
export function Skeleton({ style }: { style: StyleProp<ViewStyle> }) {
  const opacity = useSharedValue(1)
  const glowing = useAnimatedStyle(() => ({ opacity: opacity.value }))
  useEffect(() => {
    opacity.value = withRepeat(withTiming(0.4, { duration: 700 }), -1, true)
    return () => cancelAnimation(opacity)
  }, [opacity])
  return <Animated.View aria-hidden style={[{ backgroundColor: palette.offWhite }, style, glowing]} />
}
