import { type StyleProp, StyleSheet } from 'react-native'

/** Flattens several styles into one; the later one wins. */
export const enhance = <Style>(...styles: StyleProp<Style>[]) => StyleSheet.flatten<Style>(styles)
