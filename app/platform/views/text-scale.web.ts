import { type StyleProp, StyleSheet, type TextStyle } from 'react-native'
import type { TextSizeLimits } from './text-scale.types'

/** The user's text size, which browsers expose only as the root font size. */
const wanted = Number.parseFloat(getComputedStyle(document.documentElement).fontSize) / 16 || 1

export const getTextScale = () => wanted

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
