import { spacing } from 'app/theme'
import { StyleSheet } from 'react-native'

export const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: spacing[4], padding: spacing[6], paddingTop: spacing[4], paddingBottom: 96 },
  help: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: spacing[1] },
  next: { position: 'absolute', right: spacing[3], bottom: 16 },
  disabled: { opacity: 0.5 },
  arrow: { width: 64, height: 64 },
})
