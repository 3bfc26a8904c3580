import type { StyleProp, ViewStyle } from 'react-native'

/** A linear gradient. */
export interface GradientProps {
  colors: readonly [string, string, ...string[]]
  /** The position of each colour, from 0 to 1. */
  locations: readonly [number, number, ...number[]]
  towards: 'right' | 'bottom'
  style?: StyleProp<ViewStyle>
}
