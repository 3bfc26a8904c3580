import { PixelRatio, type StyleProp, StyleSheet, type TextStyle } from 'react-native'
import { IS_ANDROID } from '../constants'
import type { TextSizeLimits } from './text-scale.types'

export const getTextScale = () => PixelRatio.getFontScale()

/** Native texts follow the system's text size, but Android doesn't apply `maxFontSizeMultiplier` to the line height. */
export const followTextSize = (
  style: StyleProp<TextStyle>,
  { allowFontScaling = true, maxFontSizeMultiplier: most, adjustsFontSizeToFit }: TextSizeLimits = {},
): StyleProp<TextStyle> => {
  // Phones shrink the text until its line fits. One with a fixed height never does, which leaves only "…".
  if (adjustsFontSizeToFit) return [style, { lineHeight: undefined }]
  const scale = getTextScale()
  if (!IS_ANDROID || !allowFontScaling || !most || scale <= most) return style
  const { lineHeight } = StyleSheet.flatten(style)
  return lineHeight ? [style, { lineHeight: (lineHeight * most) / scale }] : style
}
