import { spacing, themePalette } from 'app/theme'
import { moderateScale } from 'app/theme/scale'
import { StyleSheet } from 'react-native'

const line = StyleSheet.hairlineWidth

export const styles = StyleSheet.create({
  cell: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing[2],
    minHeight: moderateScale(52),
    marginTop: -line, // adjacent cells share a border
    paddingHorizontal: spacing[4],
    paddingVertical: spacing[2],
    backgroundColor: themePalette.white,
    borderColor: themePalette.transparentBlack,
    borderTopWidth: line,
    borderBottomWidth: line,
  },
  text: { flex: 1 },
  /** Aligns the typed text with the titles of other rows. */
  typed: { paddingHorizontal: moderateScale(20) },
  input: { color: themePalette.black, textAlign: 'left' },
  /** Grows with its text. */
  multiline: { height: 'auto', minHeight: moderateScale(80), textAlignVertical: 'top' },
  label: { paddingHorizontal: spacing[4], paddingVertical: spacing[2] },
})
