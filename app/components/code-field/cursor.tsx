import { useEffect } from 'react'
import Animated, {
  cancelAnimation,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated'
import { styles } from './code-field.styles'

/** Blinks in the cell that is typed next. */
export function Cursor() {
  const opacity = useSharedValue(1)
  const blinking = useAnimatedStyle(() => ({ opacity: opacity.value }))
  useEffect(() => {
    opacity.value = withRepeat(withTiming(0, { duration: 500 }), -1, true)
    return () => cancelAnimation(opacity)
  }, [opacity])
  return <Animated.View style={[styles.cursor, blinking]} />
}
