import { color, themePalette } from 'app/theme'
import { moderateScale } from 'app/theme/scale'
import { FONT_FAMILIES } from 'app/theme/typography'
import type { TextStyle } from 'react-native'

const base: TextStyle = { fontFamily: FONT_FAMILIES.book, color: color.text, fontSize: moderateScale(15) }

/** Scales size and line height from the design. */
const sized = (size: number, lineHeight?: number): TextStyle => ({
  fontSize: moderateScale(size),
  ...(lineHeight && { lineHeight: moderateScale(lineHeight) }),
})

/** The font family follows from the weight at render time. */
export const presets = {
  default: base,
  bold: { ...base, fontWeight: 'bold' },
  header: {
    ...base,
    ...sized(25, 28),
    fontWeight: 'bold',
    letterSpacing: -1,
    color: themePalette.black,
    textAlign: 'center',
  },
  fieldLabel: { ...base, ...sized(13), color: color.dim },
  subhead: {
    ...sized(20, 25),
    fontWeight: 'bold',
    letterSpacing: -1.16,
    color: color.subheaderText,
    textAlign: 'center',
  },
  secondary: {
    ...base,
    ...sized(16, 19),
    fontWeight: 'normal',
    letterSpacing: -0.29,
    color: themePalette.black,
    textAlign: 'center',
  },
  footer: { ...base, ...sized(10, 15), fontWeight: '500', letterSpacing: 0.16, color: themePalette.grey3 },
  title: { ...sized(17, 22), fontWeight: '600', letterSpacing: -0.41, color: themePalette.black },
  label: { ...base, ...sized(13, 18), fontWeight: 'normal', letterSpacing: -0.08, color: color.labelText },
  button: { ...base, ...sized(14, 30), fontWeight: '700', letterSpacing: -0.39 },
  error: { ...base, ...sized(12, 15), fontWeight: '500', letterSpacing: -0.16, color: themePalette.errorRed },
  text: { ...base, color: themePalette.black },
  link: { color: color.linkText, fontSize: 14 },
} satisfies Record<string, TextStyle>

export type TextPreset = keyof typeof presets
