import { type StyleProp, StyleSheet } from 'react-native'

/** One style made of several, lists among them; the later one wins. */
export const enhance = <Style>(...styles: StyleProp<Style>[]) => StyleSheet.flatten<Style>(styles)
