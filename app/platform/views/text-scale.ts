import { PixelRatio, type StyleProp, StyleSheet, type TextStyle } from 'react-native'
import { IS_ANDROID } from '../constants'
import type { TextSizeLimits } from './text-scale.types'

export const getTextScale = () => PixelRatio.getFontScale()

/** Native texts follow the system's text size themselves, but on Android a limit doesn't hold for their lines' height. */
export const followTextSize = (
  style: StyleProp<TextStyle>,
  { allowFontScaling = true, maxFontSizeMultiplier: most, adjustsFontSizeToFit }: TextSizeLimits = {},
): StyleProp<TextStyle> => {
  // Phones shrink the letters until the line fits. One of a fixed height never does, which leaves mere dots.
  if (adjustsFontSizeToFit) return [style, { lineHeight: undefined }]
  const scale = getTextScale()
  if (!IS_ANDROID || !allowFontScaling || !most || scale <= most) return style
  const { lineHeight } = StyleSheet.flatten(style)
  return lineHeight ? [style, { lineHeight: (lineHeight * most) / scale }] : style
}
