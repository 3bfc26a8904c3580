import type { TextStyle } from 'react-native'

/** Native texts follow the system's text size by themselves. */
export const followTextSize = (style: TextStyle): TextStyle => style
