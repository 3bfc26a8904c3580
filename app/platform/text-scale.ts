import { PixelRatio, type StyleProp, type TextStyle } from 'react-native'
import type { TextSizeLimits } from './text-scale.types'

export const getTextScale = () => PixelRatio.getFontScale()

/** No-op: native texts follow the system's text size themselves. */
export const followTextSize = (style: StyleProp<TextStyle>, _limits?: TextSizeLimits) => style
