import { spacing } from 'app/theme'
import { StyleSheet } from 'react-native'

export const styles = StyleSheet.create({
  sheet: { paddingHorizontal: spacing[5] },
  title: { marginBottom: spacing[3] },
  reason: { height: 60, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  chevron: { opacity: 0.3, transform: [{ rotate: '180deg' }] },
  thanks: { flexGrow: 1, alignItems: 'center', gap: spacing[3], padding: spacing[4] },
  space: { flex: 1 },
})
