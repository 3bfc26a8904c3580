import { palette } from 'app/theme/design-system'
import { moderateScale } from 'app/theme/scale'
import { StyleSheet } from 'react-native'

export const styles = StyleSheet.create({
  row: {
    minHeight: moderateScale(50),
    justifyContent: 'flex-end',
    paddingHorizontal: moderateScale(20),
    paddingTop: moderateScale(7),
    paddingBottom: moderateScale(16),
    backgroundColor: palette.navBG,
  },
})
