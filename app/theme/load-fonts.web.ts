import { FONT_FAMILIES } from './typography'

const weights = {
  [FONT_FAMILIES.black]: '900',
  [FONT_FAMILIES.bold]: '700',
  [FONT_FAMILIES.medium]: '500',
  [FONT_FAMILIES.book]: '400',
  [FONT_FAMILIES.light]: '300',
}

const LATIN =
  'U+0000-00FF,U+0131,U+0152-0153,U+02BB-02BC,U+02C6,U+02DA,U+02DC,U+0304,U+0308,U+0329,U+2000-206F,U+20AC,U+2122,U+2191,U+2193,U+2212,U+2215,U+FEFF,U+FFFD'
const LATIN_EXT =
  'U+0100-02BA,U+02BD-02C5,U+02C7-02CC,U+02CE-02D7,U+02DD-02FF,U+0304,U+0308,U+0329,U+1D00-1DBF,U+1E00-1E9F,U+1EF2-1EFF,U+2020,U+20A0-20AB,U+20AD-20C0,U+2113,U+2C60-2C7F,U+A720-A7FF'
const CYRILLIC = 'U+0301,U+0400-045F,U+0490-0491,U+04B0-04B1,U+2116'

/** Variable fonts, with all weights in one file. */
const files = {
  [LATIN]: require('@fontsource-variable/montserrat/files/montserrat-latin-wght-normal.woff2'),
  [LATIN_EXT]: require('@fontsource-variable/montserrat/files/montserrat-latin-ext-wght-normal.woff2'),
  [CYRILLIC]: require('@fontsource-variable/montserrat/files/montserrat-cyrillic-wght-normal.woff2'),
}

/** Waits for the Latin subset; browsers load the others on demand. Never rejects. */
export const loadFonts = async () => {
  const needed = Object.entries(weights).flatMap(([family, weight]) =>
    Object.entries(files).map(([unicodeRange, file]) => {
      const face = new FontFace(family, `url(${file})`, { unicodeRange, weight })
      document.fonts.add(face)
      return unicodeRange === LATIN ? face.load() : undefined
    }),
  )
  await Promise.allSettled(needed)
}
