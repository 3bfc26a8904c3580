import { FONT_FAMILIES } from 'app/theme/typography'

const { light, book, medium, black } = FONT_FAMILIES

const families: Record<string, string | undefined> = {
  100: light,
  200: light,
  bold: medium,
  600: medium,
  700: medium,
  800: medium,
  900: black,
}

/** The font family for a weight. Legacy components use "medium" for bold text. */
export const getFontFromWeight = (weight?: unknown) => (typeof weight === 'string' && families[weight]) || book
