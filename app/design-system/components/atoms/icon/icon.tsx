import { type ColorKeyOrValue, colorFromKeyOrValue, palette } from 'app/theme/design-system'
import { moderateScale as scaled } from 'app/theme/scale'
import { type ImageStyle, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import Svg, { Path } from 'react-native-svg'
import type { IconPicture } from './icon.types'
import { type IconKey, icons } from './icons'

export type IconProps = {
  icon?: IconKey
  /** Side length; with 0 the size comes from `style`. */
  size?: number
  moderateScale?: boolean
  /** Wins over a `tintColor` in `style`; without either the picture has its own colour. */
  color?: ColorKeyOrValue
  style?: StyleProp<ImageStyle>
  containerStyle?: StyleProp<ViewStyle>
  accessibilityLabel?: string
}

export function Icon({
  icon,
  size = 30,
  moderateScale = true,
  color,
  style,
  containerStyle,
  accessibilityLabel,
}: IconProps) {
  const picture: IconPicture | undefined = icon && icons[icon]
  const side = moderateScale ? scaled(size) : size
  const { tintColor, ...box } = StyleSheet.flatten([style, side !== 0 && { width: side, height: side }]) ?? {}
  const ink = (color && colorFromKeyOrValue(color)) ?? tintColor ?? picture?.fill ?? palette.black

  return (
    <View style={containerStyle} accessibilityLabel={accessibilityLabel && `${accessibilityLabel}.View`}>
      <Svg
        viewBox="0 0 24 24"
        style={[box as ViewStyle]}
        accessibilityLabel={accessibilityLabel && `${accessibilityLabel}.Icon`}
      >
        {picture ? <Drawing picture={picture} ink={ink} /> : null}
      </Svg>
    </View>
  )
}

const Drawing = ({ picture: { d, outline }, ink }: { picture: IconPicture; ink: ImageStyle['tintColor'] }) =>
  outline ? (
    <Path d={d} fill="none" stroke={ink} strokeWidth={0.8} strokeLinejoin="round" />
  ) : (
    <Path d={d} fill={ink} fillRule="evenodd" />
  )
