import { moderateScale } from 'app/theme/scale'
import { StyleSheet } from 'react-native'

export const styles = StyleSheet.create({
  screen: { alignItems: 'center', justifyContent: 'center', gap: moderateScale(10) },
  progress: { width: '75%' },
  bar: { borderRadius: 5 },
})
