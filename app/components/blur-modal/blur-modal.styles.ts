import { spacing } from 'app/theme'
import { StyleSheet } from 'react-native'

export const styles = StyleSheet.create({
  back: { alignSelf: 'flex-start', marginLeft: spacing[4], marginTop: spacing[2] },
  content: { flex: 1, alignItems: 'center' },
})
