import { palette } from 'app/theme/design-system'
import { moderateScale } from 'app/theme/scale'
import { LinearGradient } from 'expo-linear-gradient'
import type { StyleProp, ViewStyle } from 'react-native'

type SeparatorProps = {
  color?: string
  /** Left to right; overrides `color`. */
  gradient?: readonly [string, string, ...string[]]
  locations?: readonly [number, number, ...number[]]
  height?: number
  style?: StyleProp<ViewStyle>
}

/** A full-width band between blocks. */
export const Separator = ({
  color = palette.navBG,
  gradient = [color, color],
  locations = [0, 1],
  height = 10,
  style,
}: SeparatorProps) => (
  <LinearGradient
    colors={gradient}
    locations={locations}
    start={{ x: 0, y: 0 }}
    end={{ x: 1, y: 0 }}
    style={[{ width: '100%', height: moderateScale(height) }, style]}
  />
)
