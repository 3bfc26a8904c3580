import type { TextOrTx } from 'app/i18n/translate'
import { palette } from 'app/theme/design-system'
import { LinearGradient } from 'expo-linear-gradient'
import type { StyleProp, TextStyle, ViewStyle } from 'react-native'
import { Text } from '../text'
import { styles } from './status-chip.styles'

type StatusChipProps = TextOrTx & {
  size?: 'large' | 'small' | (string & {})
  backgroundColor?: string
  /** Left to right, in place of `backgroundColor`. */
  backgroundColors?: readonly [string, string, ...string[]]
  containerStyle?: StyleProp<ViewStyle>
  textStyle?: StyleProp<TextStyle>
  accessibilityLabel?: string
}

/** A short white label on a pill. */
export const StatusChip = ({
  size,
  backgroundColor = palette.tolvaBlue,
  backgroundColors = [backgroundColor, backgroundColor],
  containerStyle,
  textStyle,
  ...label
}: StatusChipProps) => (
  <LinearGradient
    colors={backgroundColors}
    start={{ x: 0, y: 0 }}
    end={{ x: 1, y: 0 }}
    style={[styles.chip, containerStyle]}
  >
    <Text
      {...label}
      {...(size === 'large' ? fonts.large : fonts.small)}
      color="white"
      numberOfLines={1}
      style={[styles.label, textStyle]}
    />
  </LinearGradient>
)

const fonts = {
  large: { fontFamily: 'medium', fontSize: 'small' },
  small: { fontFamily: 'bold', fontSize: 'tiny' },
} as const
