import { type ImageStyle, StyleSheet, type TextStyle, type ViewStyle } from 'react-native'

const known = new Map<string, ViewStyle | TextStyle | ImageStyle>()

/**
 * A cache of style objects. Styles computed from props are equal over and over, and react-native-web compiles each new
 * object again, which is most of the cost of rendering a row.
 */
export const sharedStyle = <Style extends ViewStyle | TextStyle | ImageStyle>(style: Style): Style => {
  const key = JSON.stringify(style)
  const found = known.get(key) ?? StyleSheet.create({ style }).style
  known.set(key, found)
  return found as Style
}
