import { moderateScale } from 'app/theme/scale'
import { StyleSheet } from 'react-native'

export const styles = StyleSheet.create({
  // Out of the flow, so that its height is its own.
  text: { position: 'absolute', top: 0, left: 0, right: 0 },
  toggle: { alignSelf: 'flex-start', marginTop: moderateScale(12) },
})
