import { makeAlpha, palette } from 'app/theme/design-system'
import { moderateScale } from 'app/theme/scale'
import { StyleSheet } from 'react-native'

export const styles = StyleSheet.create({
  screen: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center', pointerEvents: 'none' },
  box: {
    width: moderateScale(200),
    height: moderateScale(200),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
    backgroundColor: makeAlpha(palette.lightGrey, 0.9),
  },
  text: { marginTop: moderateScale(30), paddingHorizontal: moderateScale(20) },
})
