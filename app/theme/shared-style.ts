import { type ImageStyle, StyleSheet, type TextStyle, type ViewStyle } from 'react-native'

const known = new Map<string, ViewStyle | TextStyle | ImageStyle>()

/**
 * Returns the same object for equal styles. Computed styles often repeat, and react-native-web compiles each new
 * object, which is most of the cost of rendering a row.
 */
export const sharedStyle = <Style extends ViewStyle | TextStyle | ImageStyle>(style: Style): Style => {
  const key = JSON.stringify(style)
  const found = known.get(key) ?? StyleSheet.create({ style }).style
  known.set(key, found)
  return found as Style
}
