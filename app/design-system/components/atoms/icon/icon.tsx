import { type ColorKeyOrValue, colorFromKeyOrValue } from 'app/theme/design-system'
import { moderateScale as scaled } from 'app/theme/scale'
import { sharedStyle } from 'app/theme/shared-style'
import { type ImageStyle, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { IconDrawing } from './icon-drawing'
import { type IconKey, icons } from './icons'

export type IconProps = {
  icon?: IconKey
  /** Side length; with 0 the size comes from `style`. */
  size?: number
  moderateScale?: boolean
  /** Overrides a `tintColor` in `style`; without either the picture keeps its own colour. */
  color?: ColorKeyOrValue
  style?: StyleProp<ImageStyle>
  containerStyle?: StyleProp<ViewStyle>
  /** Needed where no text beside the icon says the same. */
  accessibilityLabel?: string
  testID?: string
}

export function Icon({
  icon,
  size = 30,
  moderateScale = true,
  color,
  style,
  containerStyle,
  accessibilityLabel,
  testID,
}: IconProps) {
  const side = moderateScale ? scaled(size) : size
  const { tintColor, ...box } = StyleSheet.flatten([style, side !== 0 && { width: side, height: side }]) ?? {}

  // Called as a function: rendering a component would double the cost, and lists have hundreds of icons.
  const drawing = IconDrawing({
    picture: icon && icons[icon],
    color: (color && colorFromKeyOrValue(color)) ?? tintColor,
    style: sharedStyle({ flexShrink: 0, ...(box as ViewStyle) }),
    accessibilityLabel,
    testID: testID && `${testID}.Icon`,
  })
  if (!containerStyle && !testID) return drawing
  return (
    <View style={containerStyle} testID={testID && `${testID}.View`}>
      {drawing}
    </View>
  )
}
