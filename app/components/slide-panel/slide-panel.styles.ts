import { palette } from 'app/theme'
import { StyleSheet } from 'react-native'

export const styles = StyleSheet.create({
  panel: { ...StyleSheet.absoluteFill, backgroundColor: palette.white },
  /** Takes what is pressed meanwhile, such as the second half of a double press. */
  cover: StyleSheet.absoluteFill,
})
