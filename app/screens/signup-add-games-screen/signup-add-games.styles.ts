import { moderateScale } from 'app/theme/scale'
import { StyleSheet } from 'react-native'

export const styles = StyleSheet.create({
  content: { flexGrow: 1, paddingBottom: moderateScale(20) },
  texts: { gap: moderateScale(8), paddingHorizontal: moderateScale(28), paddingTop: moderateScale(8) },
  busy: { alignItems: 'center', justifyContent: 'center' },
})
