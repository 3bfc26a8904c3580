import type { StyleProp, ViewStyle } from 'react-native'

/** Colours that pass into each other along one side of a box. */
export interface GradientProps {
  colors: readonly [string, string, ...string[]]
  /** Where each colour stands, from 0 to 1. */
  locations: readonly [number, number, ...number[]]
  towards: 'right' | 'bottom'
  style?: StyleProp<ViewStyle>
}
