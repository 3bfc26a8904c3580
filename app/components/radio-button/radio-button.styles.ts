import { palette } from 'app/theme'
import { circle } from 'app/theme/circle'
import { moderateScale } from 'app/theme/scale'
import { StyleSheet } from 'react-native'

export const styles = StyleSheet.create({
  button: { ...circle(moderateScale(16)), alignItems: 'center', justifyContent: 'center' },
  on: { backgroundColor: palette.flatBlue },
  off: { borderWidth: 1, borderColor: palette.transparentGray },
  dot: { ...circle(moderateScale(5)), backgroundColor: palette.white },
})
