import { palette } from 'app/theme/design-system'
import { useEffect } from 'react'
import { StyleSheet } from 'react-native'
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated'

/** A colour that fades in over a whole row, and out. */
export function Glow({ isOn }: { isOn: boolean }) {
  const strength = useSharedValue(0)
  useEffect(() => {
    strength.value = withTiming(Number(isOn), { duration: 250 })
  }, [isOn, strength])
  const look = useAnimatedStyle(() => ({ opacity: 0.15 * strength.value }))
  return <Animated.View aria-hidden style={[styles.glow, look]} />
}

const styles = StyleSheet.create({
  glow: { ...StyleSheet.absoluteFill, backgroundColor: palette.notifyOrange, pointerEvents: 'none' },
})
