import { spacing } from 'app/theme'
import { StyleSheet } from 'react-native'

/** A title, a list of people, and buttons. */
export const styles = StyleSheet.create({
  head: { minHeight: '20%', alignItems: 'center', justifyContent: 'flex-end', gap: spacing[3], padding: spacing[4] },
  list: { flex: 1, paddingHorizontal: spacing[5] },
  buttons: { alignItems: 'center', gap: spacing[3], paddingTop: spacing[4], paddingBottom: spacing[7] },
  button: { width: '75%', height: 48 },
})
