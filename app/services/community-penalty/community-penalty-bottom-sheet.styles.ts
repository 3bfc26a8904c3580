import { moderateScale } from 'app/theme/scale'
import { StyleSheet } from 'react-native'

export const styles = StyleSheet.create({
  sheet: { flex: 1, alignItems: 'center', gap: moderateScale(12), padding: moderateScale(20) },
  separator: { width: '100%', height: 1 },
  text: { flex: 1, width: '100%' },
})
