import { moderateScale } from 'app/theme/scale'
import { StyleSheet } from 'react-native'

export const styles = StyleSheet.create({
  scroll: { flex: 1, width: '100%' },
  content: { alignItems: 'center', gap: moderateScale(16), paddingBottom: moderateScale(16) },
  picture: { width: moderateScale(100), height: moderateScale(100), marginTop: moderateScale(24) },
  text: { marginHorizontal: moderateScale(24) },
  box: { paddingVertical: moderateScale(16) },
})
