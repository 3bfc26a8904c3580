import { spacing } from 'app/theme'
import { StyleSheet } from 'react-native'

export const styles = StyleSheet.create({
  header: { marginTop: spacing[4] },
  avatar: { marginRight: spacing[3] },
  name: { flexShrink: 1 },
})
