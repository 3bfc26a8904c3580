import { moderateScale } from 'app/theme/scale'
import { StyleSheet } from 'react-native'

export const styles = StyleSheet.create({
  container: { paddingRight: moderateScale(20) },
  text: { paddingLeft: moderateScale(20), paddingRight: moderateScale(8), paddingVertical: moderateScale(16) },
})
