import { moderateScale } from 'app/theme/scale'
import { StyleSheet } from 'react-native'

export const styles = StyleSheet.create({
  banner: { width: '100%', padding: moderateScale(20) },
  icon: { marginRight: moderateScale(12) },
  text: { flex: 1 },
})
