import type { TextStyle } from 'react-native'
import type { TextSizeLimits } from './text-scale.types'

/** The reader's text size, which the browser tells only as the size of the page's root. */
const wanted = Number.parseFloat(getComputedStyle(document.documentElement).fontSize) / 16 || 1

export const followTextSize = (
  style: TextStyle,
  { allowFontScaling = true, maxFontSizeMultiplier }: TextSizeLimits = {},
): TextStyle => {
  const factor = allowFontScaling ? Math.min(wanted, maxFontSizeMultiplier || wanted) : 1
  if (factor === 1) return style
  const grown = (size?: number) => size && size * factor
  return { ...style, fontSize: grown(style.fontSize), lineHeight: grown(style.lineHeight) }
}
