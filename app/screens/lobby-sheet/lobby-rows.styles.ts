import { spacing } from 'app/theme'
import { StyleSheet } from 'react-native'

export const styles = StyleSheet.create({
  content: { paddingHorizontal: spacing[5], paddingBottom: spacing[5] },
  history: { marginTop: spacing[5], marginBottom: spacing[3] },
})
