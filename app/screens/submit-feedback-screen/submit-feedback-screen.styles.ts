import { spacing, themePalette } from 'app/theme'
import { StyleSheet } from 'react-native'

export const styles = StyleSheet.create({
  page: { flex: 1 },
  heading: { padding: spacing[5], gap: spacing[3] },
  form: { flexGrow: 1, padding: spacing[5], gap: spacing[4] },
  field: {
    alignItems: 'flex-start',
    minHeight: 160,
    padding: spacing[3],
    borderRadius: 8,
    backgroundColor: themePalette.inactiveGray,
  },
  text: { height: 'auto', minHeight: 136, backgroundColor: 'transparent', textAlignVertical: 'top' },
})
