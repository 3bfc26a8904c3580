import { moderateScale } from 'app/theme/scale'
import { StyleSheet } from 'react-native'

export const styles = StyleSheet.create({
  strip: { width: '100%' },
  content: { paddingHorizontal: moderateScale(15), paddingTop: moderateScale(2), paddingBottom: moderateScale(5) },
  pill: { marginHorizontal: moderateScale(5) },
})
