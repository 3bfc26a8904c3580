import { Pressable } from 'app/platform/touch/pressable'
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

const OUT = 300
const atRest = fade(OUT, 0)

export const PressableOpacity = ({
  activeOpacity = 0.2,
  pressInDelay = 0,
  pressInAnimationDuration = 0,
  pressOutAnimationDuration = OUT,
  style,
  ...props
}: PressableOpacityProps) => {
  const released = pressOutAnimationDuration === OUT ? atRest : fade(pressOutAnimationDuration, 0)
  return Pressable({
    accessibilityRole: 'button',
    ...props,
    style: ({ pressed }) => [style, pressed ? fade(pressInAnimationDuration, pressInDelay, activeOpacity) : released],
  })
}
