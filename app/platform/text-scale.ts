import type { TextStyle } from 'react-native'
import type { TextSizeLimits } from './text-scale.types'

/** Native texts follow the system's text size by themselves. */
export const followTextSize = (style: TextStyle, _limits?: TextSizeLimits): TextStyle => style
