import { palette } from 'app/theme/design-system'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'

type LineProps = { preset?: keyof typeof presets; style?: StyleProp<ViewStyle> }

export const Line = ({ preset = 'horizontalSeperator', style }: LineProps) => <View style={[presets[preset], style]} />

/** One pixel in browsers, which omit a thinner line at some positions. */
const HAIRLINE = Math.max(0.5, StyleSheet.hairlineWidth)

const presets = StyleSheet.create({
  horizontalSeperator: { width: '100%', height: HAIRLINE, borderRadius: 0.25, backgroundColor: palette.grey },
  verticalSeperator: { width: 1, height: '100%', borderRadius: 0.5, backgroundColor: palette.grey },
  slider: {},
})
