import { color, spacing } from 'app/theme'
import type { ReactNode } from 'react'
import { type StyleProp, View, type ViewStyle } from 'react-native'

const RADIUS = 8
const row: ViewStyle = { borderWidth: 1, borderColor: color.line, padding: spacing[2] }

/** Position in its group: adjacent rows share a border. */
export const PRESETS = {
  top: { ...row, borderTopLeftRadius: RADIUS, borderTopRightRadius: RADIUS, borderBottomWidth: 0 },
  middle: { ...row, borderBottomWidth: 0 },
  bottom: { ...row, borderBottomLeftRadius: RADIUS, borderBottomRightRadius: RADIUS },
  soloRound: { ...row, borderRadius: RADIUS },
  soloStraight: row,
  clear: { ...row, borderColor: color.transparent },
} satisfies Record<string, ViewStyle>

interface FormRowProps {
  preset?: keyof typeof PRESETS
  style?: StyleProp<ViewStyle>
  children?: ReactNode
}

export const FormRow = ({ preset, style, children }: FormRowProps) => (
  <View style={[preset && PRESETS[preset], style]}>{children}</View>
)
