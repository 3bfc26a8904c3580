import type { StyleProp, TextStyle } from 'react-native'
import type { TextSizeLimits } from './text-scale.types'

/** Native texts follow the system's text size by themselves. */
export const followTextSize = (style: StyleProp<TextStyle>, _limits?: TextSizeLimits) => style
