import type { Pressable } from 'app/platform/touch/pressable'
import type { ComponentProps } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'

export type PressableOpacityProps = Omit<ComponentProps<typeof Pressable>, 'style'> & {
  /** Opacity while pressed. */
  activeOpacity?: number
  /** Milliseconds. */
  pressInDelay?: number
  pressInAnimationDuration?: number
  pressOutAnimationDuration?: number
  /** Its `opacity` applies while not pressed. */
  style?: StyleProp<ViewStyle>
}
