import { palette } from 'app/theme/design-system'
import { moderateScale } from 'app/theme/scale'
import { getStyleForFontPreset } from 'app/theme/typography'
import { StyleSheet } from 'react-native'

export const styles = StyleSheet.create({
  container: {
    alignSelf: 'stretch',
    justifyContent: 'space-between',
    padding: moderateScale(9),
    borderWidth: 1,
    borderRadius: moderateScale(7),
  },
  text: {
    ...getStyleForFontPreset('BODY_BOOK'),
    color: palette.black,
    padding: 0,
  },
  left: { paddingRight: moderateScale(5) },
  right: { paddingLeft: moderateScale(5) },
})
