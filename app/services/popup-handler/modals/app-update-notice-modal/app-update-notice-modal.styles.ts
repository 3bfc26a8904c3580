import { moderateScale } from 'app/theme/scale'
import { StyleSheet } from 'react-native'

export const styles = StyleSheet.create({
  content: { gap: moderateScale(16), paddingHorizontal: moderateScale(24) },
  button: { marginTop: moderateScale(16) },
})
