import { FONT_WEIGHT } from 'app/platform/constants'
import { palette } from 'app/theme/design-system'
import { moderateScale } from 'app/theme/scale'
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
    fontSize: moderateScale(16),
    lineHeight: moderateScale(19),
    fontWeight: FONT_WEIGHT.regular,
    color: palette.black,
    paddingVertical: 0,
  },
  left: { paddingRight: moderateScale(5) },
  right: { paddingLeft: moderateScale(5) },
})
