import { spacing, themePalette } from 'app/theme'
import { StyleSheet } from 'react-native'

export const styles = StyleSheet.create({
  done: { minWidth: 50 },
  loader: { width: 50, alignItems: 'center' },
  field: {
    height: 50,
    marginTop: spacing[4],
    paddingHorizontal: spacing[4],
    backgroundColor: themePalette.white,
    borderColor: themePalette.transparentBlack,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderBottomWidth: StyleSheet.hairlineWidth,
  },
  /** Grows with its text and the font size. Pressing below the text puts the caret at its end. */
  multiline: { height: 'auto', minHeight: 100, alignItems: 'stretch', paddingVertical: spacing[2] },
  text: { height: '100%' },
  /** The page can't scroll, so text in the largest font sizes scrolls within the field, above the keyboard. */
  multilineText: { height: 'auto', maxHeight: 200, paddingVertical: 0, textAlignVertical: 'top' },
  notes: { gap: spacing[2], padding: spacing[4] },
})
