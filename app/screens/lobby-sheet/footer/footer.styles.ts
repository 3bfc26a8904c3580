import { spacing, themePalette } from 'app/theme'
import { StyleSheet } from 'react-native'

export const styles = StyleSheet.create({
  leave: { flex: 1, borderColor: themePalette.errorRed, borderRadius: 23 },
  leaveText: { color: themePalette.errorRed },
  join: { flex: 2.4 },
  joinContent: { flexDirection: 'row', alignItems: 'center', gap: spacing[2] },
  inGame: { flex: 2 },
  lfg: { flex: 1, borderRadius: 23 },
  control: { flex: 1, justifyContent: 'center' },
})
