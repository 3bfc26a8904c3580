import type { TextOrTx } from 'app/i18n/translate'
import { palette } from 'app/theme/design-system'
import { moderateScale } from 'app/theme/scale'
import { LinearGradient } from 'expo-linear-gradient'
import type { StyleProp, TextStyle, ViewStyle } from 'react-native'
import { StyleSheet } from 'react-native'
import { Text } from './text'

type StatusChipProps = TextOrTx & {
  size?: 'large' | 'small' | (string & {})
  backgroundColor?: string
  /** Left to right; overrides `backgroundColor`. */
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

const styles = StyleSheet.create({
  chip: {
    flexShrink: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: moderateScale(10),
    paddingVertical: moderateScale(4),
    borderRadius: moderateScale(15),
  },
  label: { flexShrink: 1 },
})
