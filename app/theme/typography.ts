import { palette } from './design-system'

/** Font names for styles. `load-fonts` registers Montserrat under these names. */
export const FONT_FAMILIES = {
  black: 'Gotham-Black',
  bold: 'Gotham-Bold',
  medium: 'Gotham-Medium',
  book: 'Gotham-Book',
  light: 'Gotham-Light',
} as const

export const FONT_SIZES = { heading: 27.5, callOut: 19.8, body: 17.6, subBody: 15.4, small: 14.3, tiny: 11 } as const

export const LINE_HEIGHTS = { heading: 33, callOut: 23.76, body: 22, subBody: 19.8, small: 18.7, tiny: 15.4 } as const

export type FontFamily = keyof typeof FONT_FAMILIES
export type FontSize = keyof typeof FONT_SIZES
export type FontPreset = `${Uppercase<FontSize>}_${Uppercase<FontFamily>}`

const families = Object.keys(FONT_FAMILIES) as FontFamily[]
const sizes = Object.keys(FONT_SIZES) as FontSize[]

/** Every size in every weight: `SMALL_BOOK`, `HEADING_BOLD`. Server-driven texts use these names too. */
export const FONT_PRESETS = Object.fromEntries(
  families.flatMap((family) =>
    sizes.map((size) => [
      `${size}_${family}`.toUpperCase(),
      { family: FONT_FAMILIES[family], size: FONT_SIZES[size], lineHeight: LINE_HEIGHTS[size] },
    ]),
  ),
) as Record<FontPreset, { family: string; size: number; lineHeight: number }>

/** The preset as a style, mainly for text inputs. */
export const getStyleForFontPreset = (preset: FontPreset) => {
  const { family, size } = FONT_PRESETS[preset]
  return { fontFamily: family, fontSize: size, lineHeight: size, color: palette.black, includeFontPadding: false }
}
