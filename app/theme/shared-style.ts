import { type ImageStyle, StyleSheet, type TextStyle, type ViewStyle } from 'react-native'

const known = new Map<string, ViewStyle | TextStyle | ImageStyle>()

/**
 * Styles that are made from props come out the same over and over. The browser works each new one out anew, which is
 * most of the cost of drawing a row; one that it knows already is free.
 */
export const sharedStyle = <Style extends ViewStyle | TextStyle | ImageStyle>(style: Style): Style => {
  const key = JSON.stringify(style)
  const found = known.get(key) ?? StyleSheet.create({ style }).style
  known.set(key, found)
  return found as Style
}
