import { palette, spacing } from 'app/theme'
import { StyleSheet } from 'react-native'

export const styles = StyleSheet.create({
  menu: { backgroundColor: palette.white, paddingHorizontal: spacing[5] },
  header: { flexDirection: 'row', alignItems: 'center', gap: spacing[2], paddingVertical: spacing[3] },
  picture: { width: 28, height: 28 },
  title: { fontSize: 20, lineHeight: 26, textAlign: 'left' },
  dimmed: { opacity: 0.3 },
})
