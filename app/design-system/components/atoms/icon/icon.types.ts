import type { ColorValue, StyleProp, ViewStyle } from 'react-native'

/** A picture on a 24 by 24 grid, drawn in `fill` (black by default) unless it is tinted. */
export type IconPicture = {
  d: string
  fill?: string
}

export type IconSet = Record<string, IconPicture>

export interface IconDrawingProps {
  picture?: IconPicture
  /** The picture's own colour by default. */
  color?: ColorValue
  style: StyleProp<ViewStyle>
  /** Without it the picture is hidden from screen readers. */
  accessibilityLabel?: string
  testID?: string
}
