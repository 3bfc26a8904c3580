import { type StyleProp, StyleSheet, type TextStyle } from 'react-native'
import type { TextSizeLimits } from './text-scale.types'

/** The reader's text size, which the browser tells only as the size of the page's root. */
const wanted = Number.parseFloat(getComputedStyle(document.documentElement).fontSize) / 16 || 1

export const followTextSize = (
  style: StyleProp<TextStyle>,
  { allowFontScaling = true, maxFontSizeMultiplier }: TextSizeLimits = {},
): StyleProp<TextStyle> => {
  const factor = allowFontScaling ? Math.min(wanted, maxFontSizeMultiplier || wanted) : 1
  if (factor === 1) return style
  const { fontSize, lineHeight } = StyleSheet.flatten(style)
  const grown = (size?: number) => size && size * factor
  return [style, { fontSize: grown(fontSize), lineHeight: grown(lineHeight) }]
}
