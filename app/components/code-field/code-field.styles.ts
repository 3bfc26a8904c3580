import { unseenField } from 'app/platform/inputs/unseen-field'
import { color, themePalette } from 'app/theme'
import { FONT_FAMILIES } from 'app/theme/typography'
import { StyleSheet } from 'react-native'

export const styles = StyleSheet.create({
  field: { flexDirection: 'row', justifyContent: 'space-between', width: '100%' },
  cell: {
    width: '15%',
    aspectRatio: 1,
    alignItems: 'center',
    justifyContent: 'center',
    borderBottomWidth: 1,
    borderBottomColor: color.inactiveUnderline,
    borderTopLeftRadius: 8,
    borderTopRightRadius: 8,
    backgroundColor: themePalette.inactiveGray,
  },
  marked: { borderBottomColor: themePalette.tolvaBlue },
  character: { fontFamily: FONT_FAMILIES.book, fontSize: 36, color: themePalette.black },
  cursor: { width: 2, height: 32, backgroundColor: themePalette.tolvaBlue },
  /**
   * The real text input, invisible over the cells, for touches, typing and pasting. Its small, left-aligned text is
   * never wider than the filled cells, so that a press places the caret at its end.
   */
  input: { ...StyleSheet.absoluteFill, ...unseenField, outlineWidth: 0, textAlign: 'left' },
})
