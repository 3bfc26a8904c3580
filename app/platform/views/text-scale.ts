import { PixelRatio, type StyleProp, type TextStyle } from 'react-native'
import { IS_ANDROID } from '../constants'
import type { TextSizeLimits } from './text-scale.types'

export const getTextScale = () => PixelRatio.getFontScale()

/**
 * Native texts follow the system's text size, but a fixed line height doesn't fit them all. Android enlarges it less than
 * the letters, whose tails it would cut off. And a text that shrinks until its line fits would never fit: only "…" would
 * be left. Those get their font's own line height.
 */
export const followTextSize = (
  style: StyleProp<TextStyle>,
  { allowFontScaling = true, adjustsFontSizeToFit }: TextSizeLimits = {},
): StyleProp<TextStyle> => {
  const isEnlarged = IS_ANDROID && allowFontScaling && getTextScale() > 1
  return adjustsFontSizeToFit || isEnlarged ? [style, { lineHeight: undefined }] : style
}
