import { themePalette } from 'app/theme'
import { circle } from 'app/theme/circle'
import { moderateScale } from 'app/theme/scale'
import { StyleSheet } from 'react-native'

export const styles = StyleSheet.create({
  badge: {
    position: 'absolute',
    top: moderateScale(-6),
    right: moderateScale(-6),
    zIndex: 1,
    ...circle(moderateScale(16)),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: themePalette.errorRed,
  },
  text: { letterSpacing: -0.5 },
})
