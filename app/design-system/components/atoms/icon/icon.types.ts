import type { ColorValue, StyleProp, ViewStyle } from 'react-native'

/** A picture on a grid of 24 by 24, drawn in `fill` (black when absent) unless it is tinted. */
export type IconPicture = {
  d: string
  fill?: string
}

export type IconSet = Record<string, IconPicture>

export interface IconDrawingProps {
  picture?: IconPicture
  /** Without it the picture has its own colour. */
  color?: ColorValue
  style: StyleProp<ViewStyle>
  /** A picture without a name is silent. */
  accessibilityLabel?: string
  testID?: string
}
