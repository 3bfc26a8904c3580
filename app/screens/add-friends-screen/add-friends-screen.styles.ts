import { palette } from 'app/theme/design-system'
import { moderateScale } from 'app/theme/scale'
import { StyleSheet } from 'react-native'

export const styles = StyleSheet.create({
  head: {
    alignItems: 'center',
    gap: moderateScale(6),
    paddingHorizontal: moderateScale(20),
    paddingBottom: moderateScale(20),
  },
  search: {
    marginHorizontal: moderateScale(20),
    marginBottom: moderateScale(10),
    borderRadius: moderateScale(10),
    backgroundColor: palette.navBG,
  },
  page: { flexGrow: 1 },
  choices: { flexGrow: 1, alignItems: 'center', gap: moderateScale(16), paddingVertical: moderateScale(20) },
  empty: { padding: moderateScale(30) },
})
