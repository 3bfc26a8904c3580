import { themePalette } from 'app/theme'
import { moderateScale } from 'app/theme/scale'
import { StyleSheet } from 'react-native'

export const texts = StyleSheet.create({
  body: { gap: moderateScale(16), paddingHorizontal: moderateScale(20), paddingBottom: moderateScale(20) },
  message: { color: themePalette.white, textAlign: 'center' },
  white: { color: themePalette.white },
})
