import type { TextStyle } from 'react-native'

/** The reader's text size, which the browser tells only as the size of the page's root. */
const factor = Number.parseFloat(getComputedStyle(document.documentElement).fontSize) / 16 || 1

const grown = (size: unknown) => (typeof size === 'number' ? size * factor : undefined)

export const followTextSize = (style: TextStyle): TextStyle =>
  factor === 1 ? style : { ...style, fontSize: grown(style.fontSize), lineHeight: grown(style.lineHeight) }
