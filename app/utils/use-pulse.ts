import { useEffect } from 'react'
import { cancelAnimation, useAnimatedStyle, useSharedValue, withRepeat, withTiming } from 'react-native-reanimated'

/** A style that fades down to `low` and back without end, in `duration` milliseconds each. */
export function usePulse(low: number, duration: number) {
  const opacity = useSharedValue(1)
  useEffect(() => {
    opacity.value = withRepeat(withTiming(low, { duration }), -1, true)
    return () => cancelAnimation(opacity)
  }, [opacity, low, duration])
  return useAnimatedStyle(() => ({ opacity: opacity.value }))
}
