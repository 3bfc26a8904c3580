import { moderateScale } from 'app/theme/scale'
import { StyleSheet } from 'react-native'

const SIDE = 40

export const styles = StyleSheet.create({
  sparkle: {
    position: 'absolute',
    pointerEvents: 'none',
    width: moderateScale(SIDE),
    height: moderateScale(SIDE),
    transform: [{ translateX: moderateScale(10) }, { translateY: moderateScale(-5) }],
  },
  star: { position: 'absolute' },
})
