import { spacing, themePalette } from 'app/theme'
import { StyleSheet } from 'react-native'

export const styles = StyleSheet.create({
  leave: { flex: 1.2, borderColor: themePalette.errorRed, borderRadius: 23 },
  leaveText: { color: themePalette.errorRed },
  join: { flex: 2.4 },
  joinContent: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing[2],
    maxWidth: '100%',
    paddingHorizontal: spacing[1],
  },
  joinText: { flexShrink: 1 },
  inGame: { flex: 2 },
  lfg: { flex: 1.2, borderRadius: 23 },
  control: { flex: 1, justifyContent: 'center' },
})
