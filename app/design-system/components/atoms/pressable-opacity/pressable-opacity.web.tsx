import { Pressable } from 'app/platform/pressable'
import { sharedStyle } from 'app/theme/shared-style'
import type { ViewStyle } from 'react-native'
import type { PressableOpacityProps } from './pressable-opacity.types'

/** The browser animates by CSS. */
const fade = (duration: number, delay: number, opacity?: number) =>
  sharedStyle({
    opacity,
    transitionProperty: 'opacity',
    transitionDuration: `${duration}ms`,
    transitionDelay: `${delay}ms`,
  } as ViewStyle)

export const PressableOpacity = ({
  activeOpacity = 0.2,
  pressInDelay = 0,
  pressInAnimationDuration = 0,
  pressOutAnimationDuration = 300,
  style,
  ...props
}: PressableOpacityProps) => (
  <Pressable
    accessibilityRole="button"
    {...props}
    style={({ pressed }) => [
      style,
      pressed ? fade(pressInAnimationDuration, pressInDelay, activeOpacity) : fade(pressOutAnimationDuration, 0),
    ]}
  />
)
