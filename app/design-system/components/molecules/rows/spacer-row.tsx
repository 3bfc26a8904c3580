import { type ColorKeyOrValue, colorFromKeyOrValue } from 'app/theme/design-system'
import { moderateScale } from 'app/theme/scale'
import { View } from 'react-native'

interface SpacerRowProps {
  size?: number
  color?: ColorKeyOrValue
}

/** A gap between sections. */
export const SpacerRow = ({ size = 10, color = 'navBG' }: SpacerRowProps) => (
  <View style={{ width: '100%', height: moderateScale(size), backgroundColor: colorFromKeyOrValue(color) }} />
)
