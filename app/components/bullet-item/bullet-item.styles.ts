import { spacing } from 'app/theme'
import { StyleSheet } from 'react-native'

export const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    marginTop: spacing[4],
    paddingBottom: spacing[4],
    borderBottomWidth: 1,
    borderBottomColor: '#3A3048',
  },
  bullet: { marginRight: spacing[4] - 1, marginTop: spacing[2] },
  text: { flex: 1, fontSize: 15, lineHeight: 22, color: '#BAB6C8' },
})
