import { spacing, themePalette } from 'app/theme'
import { StyleSheet } from 'react-native'

export const styles = StyleSheet.create({
  wrapped: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing[2] },
  line: { flexGrow: 0 },
  lineContent: { gap: spacing[2] },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing[1],
    maxWidth: '100%',
    minHeight: 32,
    paddingHorizontal: spacing[3],
    paddingVertical: spacing[1],
    borderWidth: 1,
    borderRadius: 16,
    borderColor: themePalette.silver,
    backgroundColor: themePalette.white,
  },
  selectedPill: { borderColor: themePalette.black, backgroundColor: themePalette.black },
  text: { flexShrink: 1, color: themePalette.offBlack },
  selectedText: { color: themePalette.white },
})
