import { moderateScale } from 'app/theme/scale'
import { StyleSheet } from 'react-native'

export const styles = StyleSheet.create({
  box: { alignItems: 'center', padding: moderateScale(20) },
  picture: { width: moderateScale(64), height: moderateScale(64), marginBottom: moderateScale(10) },
  button: { marginTop: moderateScale(14) },
})
