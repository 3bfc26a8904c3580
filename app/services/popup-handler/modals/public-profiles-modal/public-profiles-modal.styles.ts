import { palette } from 'app/theme/design-system'
import { moderateScale } from 'app/theme/scale'
import { StyleSheet } from 'react-native'

export const styles = StyleSheet.create({
  top: { flex: 1, width: '100%', alignItems: 'center', justifyContent: 'center' },
  circle: { position: 'absolute', bottom: moderateScale(50), backgroundColor: palette.tolvaBlue },
  phone: { height: '80%' },
  left: { position: 'absolute', left: moderateScale(20), bottom: moderateScale(100) },
  right: { position: 'absolute', right: moderateScale(20), bottom: moderateScale(25) },
  bottom: { width: '100%', alignItems: 'center', paddingHorizontal: moderateScale(34) },
  title: { marginTop: moderateScale(50), marginBottom: moderateScale(24) },
  info: { marginBottom: moderateScale(80) },
})
