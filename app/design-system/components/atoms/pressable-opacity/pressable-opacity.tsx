import { Pressable } from 'app/platform/touch/pressable'
import { dimmedAsOne } from 'app/platform/views/dimmed-as-one'
import { type GestureResponderEvent, StyleSheet } from 'react-native'
import Animated, { useAnimatedStyle, useSharedValue, withDelay, withTiming } from 'react-native-reanimated'
import type { PressableOpacityProps } from './pressable-opacity.types'

const Surface = Animated.createAnimatedComponent(Pressable)

/** The base of every control: it dims while pressed. */
export function PressableOpacity({
  activeOpacity = 0.2,
  pressInDelay = 0,
  pressInAnimationDuration = 0,
  pressOutAnimationDuration = 300,
  onPressIn,
  onPressOut,
  style,
  ...props
}: PressableOpacityProps) {
  const { opacity, ...look } = StyleSheet.flatten(style) ?? {}
  const atRest = typeof opacity === 'number' ? opacity : 1
  const pressed = useSharedValue(0)
  const dimmed = useAnimatedStyle(
    () => ({ opacity: atRest + (activeOpacity - atRest) * pressed.value }),
    [atRest, activeOpacity],
  )

  const pressIn = (event: GestureResponderEvent) => {
    pressed.value = withDelay(pressInDelay, withTiming(1, { duration: pressInAnimationDuration }))
    onPressIn?.(event)
  }
  const pressOut = (event: GestureResponderEvent) => {
    pressed.value = withTiming(0, { duration: pressOutAnimationDuration })
    onPressOut?.(event)
  }

  return (
    <Surface
      accessibilityRole="button"
      {...(atRest < 1 && dimmedAsOne)}
      {...props}
      onPressIn={pressIn}
      onPressOut={pressOut}
      style={[dimmed, look]}
    />
  )
}
