import { spacing } from 'app/theme'
import { StyleSheet } from 'react-native'

export const styles = StyleSheet.create({
  step: { flex: 1 },
  head: { paddingHorizontal: spacing[4], paddingBottom: spacing[2] },
  search: { paddingHorizontal: spacing[4] },
  list: { paddingHorizontal: spacing[4], paddingBottom: spacing[6] },
})
