import { color, spacing, themePalette } from 'app/theme'
import { StyleSheet, type TextStyle, type ViewStyle } from 'react-native'

const bordered: ViewStyle = { borderRadius: 7, borderWidth: 1, borderColor: themePalette.silver }

export const boxes = StyleSheet.create({
  common: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing[1],
    height: 32,
    marginHorizontal: spacing[1],
    paddingHorizontal: spacing[2],
  },
  default: {},
  border: bordered,
  borderLong: { ...bordered, minWidth: 220 },
  defaultControl: { marginHorizontal: 0, paddingHorizontal: 0, height: 'auto' },
})

const bold: TextStyle = { fontWeight: 'bold', fontSize: 16, letterSpacing: 0.5 }

export const texts = StyleSheet.create({
  default: bold,
  border: bold,
  borderLong: { ...bold, color: themePalette.black },
  defaultControl: {
    fontWeight: '600',
    fontSize: 17,
    letterSpacing: -0.41,
    textAlign: 'right',
    marginStart: spacing[1],
    color: color.activatedText,
  },
})
