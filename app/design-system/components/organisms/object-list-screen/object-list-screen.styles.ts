import { palette } from 'app/theme/design-system'
import { moderateScale } from 'app/theme/scale'
import { StyleSheet } from 'react-native'

export const statusBarColor = palette.navBG

export const styles = StyleSheet.create({
  search: {
    paddingHorizontal: moderateScale(20),
    paddingVertical: moderateScale(6),
    backgroundColor: palette.navBG,
  },
  content: { flexGrow: 1, paddingTop: moderateScale(4) },
})
