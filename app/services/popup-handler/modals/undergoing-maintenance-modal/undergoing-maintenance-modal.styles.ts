import { moderateScale } from 'app/theme/scale'
import { StyleSheet } from 'react-native'

export const styles = StyleSheet.create({
  content: { width: '100%', paddingTop: moderateScale(150), paddingHorizontal: moderateScale(20) },
  picture: { width: '50%' },
  title: { marginBottom: moderateScale(15) },
})
