import { palette, spacing } from 'app/theme'
import { StyleSheet } from 'react-native'

export const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', paddingLeft: spacing[5], paddingRight: spacing[3] },
  person: { flex: 1 },
  back: { color: palette.black },
})
