import { palette } from 'app/theme/design-system'
import { moderateScale } from 'app/theme/scale'
import { LinearGradient } from 'expo-linear-gradient'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'

type Colors = readonly [string, string, ...string[]]

interface ProgressSection {
  /** Percent of the bar's width. */
  value: number
  color?: string
  gradient?: Colors
}

export interface ProgressBarProps {
  sections?: readonly ProgressSection[]
  backgroundColor?: string
  backgroundGradient?: Colors
  containerStyle?: StyleProp<ViewStyle>
}

export const defaultBarColor = palette.tolvaBlue
export const defaultBG = palette.lightGrey

/** A bar with coloured sections, from the left. */
export const ProgressBar = ({
  sections = [],
  backgroundColor = defaultBG,
  backgroundGradient = [backgroundColor, backgroundColor],
  containerStyle,
}: ProgressBarProps) => (
  <View style={[styles.bar, containerStyle]}>
    <Band colors={backgroundGradient} style={StyleSheet.absoluteFill} />
    {sections.map(({ value, color = defaultBarColor, gradient = [color, color] }, index) => (
      <Band key={index} colors={gradient} style={[styles.section, { width: `${Math.max(value, 0)}%` }]} />
    ))}
  </View>
)

const Band = ({ colors, style }: { colors: Colors; style: StyleProp<ViewStyle> }) => (
  <LinearGradient colors={colors} start={[0, 0]} end={[1, 0]} style={style} />
)

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', width: '100%', height: moderateScale(6), overflow: 'hidden' },
  section: { height: '100%', flexShrink: 0 },
})
