import { spacing, themePalette } from 'app/theme'
import { StyleSheet } from 'react-native'

export const styles = StyleSheet.create({
  leave: { flex: 1, borderColor: themePalette.errorRed, borderRadius: 23 },
  leaveText: { color: themePalette.errorRed },
  join: { flex: 2 },
  joinContent: { flexDirection: 'row', alignItems: 'center', gap: spacing[2] },
  inGame: { flex: 2 },
  control: { flex: 1, justifyContent: 'center' },
})
