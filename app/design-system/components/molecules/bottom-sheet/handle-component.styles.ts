import { palette } from 'app/theme/design-system'
import { moderateScale } from 'app/theme/scale'
import { StyleSheet } from 'react-native'

export const styles = StyleSheet.create({
  slot: { height: 0 },
  strip: {
    position: 'absolute',
    top: -moderateScale(40),
    left: 0,
    right: 0,
    height: moderateScale(40),
    alignItems: 'center',
    pointerEvents: 'box-none',
  },
  grip: { height: '100%', paddingTop: moderateScale(22), paddingHorizontal: moderateScale(40) },
  bar: {
    width: moderateScale(48),
    height: moderateScale(6),
    borderRadius: moderateScale(3),
    backgroundColor: palette.white,
  },
})
