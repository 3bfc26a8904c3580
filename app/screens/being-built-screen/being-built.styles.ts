import { moderateScale } from 'app/theme/scale'
import { StyleSheet } from 'react-native'

export const styles = StyleSheet.create({
  box: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: moderateScale(32), gap: 8 },
  picture: { width: moderateScale(200), marginBottom: moderateScale(8) },
  text: { maxWidth: 320 },
})
