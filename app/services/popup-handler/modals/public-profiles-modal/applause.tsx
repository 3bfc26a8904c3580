import { Icon } from 'app/design-system'
import { useEffect } from 'react'
import type { ViewStyle } from 'react-native'
import Animated, {
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withSequence,
  withTiming,
} from 'react-native-reanimated'
import { ENTERED } from './use-entrance'

/** A clapping icon that fades in and out while it rises. */
export const Applause = ({ delay, style }: { delay: number; style: ViewStyle }) => {
  const opacity = useSharedValue(0)
  const height = useSharedValue(0)
  const look = useAnimatedStyle(() => ({ opacity: opacity.value, transform: [{ translateY: -height.value }] }))

  useEffect(() => {
    const vanish = withDelay(600, withTiming(0, { duration: 300 }))
    opacity.value = withDelay(ENTERED + delay, withSequence(withTiming(1, { duration: 100 }), vanish))
    height.value = withDelay(ENTERED + delay, withTiming(200, { duration: 1000 }))
  }, [opacity, height, delay])

  return (
    <Animated.View style={[style, look]}>
      <Icon icon="applaudFill" size={40} color="white" />
    </Animated.View>
  )
}
