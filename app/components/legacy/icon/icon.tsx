import { IconDrawing } from 'app/design-system/components/atoms/icon'
import { sharedStyle } from 'app/theme/shared-style'
import type { ComponentProps } from 'react'
import { type ColorValue, type ImageStyle, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { type IconName, icons } from './icons'

const NATURAL_SIZE = 24

export type IconProps = Omit<ComponentProps<typeof View>, 'style' | 'children'> & {
  icon?: IconName
  /** Side length, not scaled. */
  size?: number
  color?: ColorValue
  style?: StyleProp<ImageStyle>
  containerStyle?: StyleProp<ViewStyle>
}

export function Icon({ icon, size, color, style, containerStyle, ...box }: IconProps) {
  const { tintColor, width, height, ...look } = StyleSheet.flatten(style) ?? {}
  const drawn = {
    ...look,
    width: size ?? width ?? height ?? NATURAL_SIZE,
    height: size ?? height ?? width ?? NATURAL_SIZE,
  }
  return (
    <View {...box} style={containerStyle}>
      <IconDrawing picture={icon && icons[icon]} color={color ?? tintColor} style={sharedStyle(drawn as ViewStyle)} />
    </View>
  )
}
