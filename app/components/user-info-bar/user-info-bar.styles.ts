import { color, spacing, themePalette } from 'app/theme'
import { horizontalScale } from 'app/theme/scale'
import { StyleSheet } from 'react-native'

const BADGE_SIZE = horizontalScale(32)

export const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: spacing[1] },
  name: { flexShrink: 1 },
  message: { flexShrink: 1 },
  badges: { flexDirection: 'row', gap: spacing[2], marginTop: spacing[2], overflow: 'hidden' },
  badge: { width: BADGE_SIZE, height: BADGE_SIZE, borderRadius: 4 },
  placeholder: { ...StyleSheet.absoluteFill, borderRadius: 4 },
})

export const textColors = { light: color.text, dark: themePalette.black }
