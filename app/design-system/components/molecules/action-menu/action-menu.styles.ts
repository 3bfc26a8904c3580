import { circle } from 'app/theme/circle'
import { palette } from 'app/theme/design-system'
import { moderateScale } from 'app/theme/scale'
import { StyleSheet } from 'react-native'

export const styles = StyleSheet.create({
  menu: { flex: 1, paddingTop: moderateScale(10) },
  titleRow: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: moderateScale(15),
    paddingHorizontal: moderateScale(20),
    borderBottomWidth: 1,
    borderBottomColor: palette.passiveGrey,
  },
  titleSide: { width: moderateScale(50), alignItems: 'flex-start' },
  title: { flex: 1 },
  list: { flex: 1 },
  footer: { backgroundColor: palette.white },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: moderateScale(20),
    paddingVertical: moderateScale(15),
  },
  disabled: { opacity: 0.3 },
  leftIcon: { marginRight: moderateScale(15) },
  picture: { ...circle(45), marginRight: moderateScale(15) },
  texts: { flex: 1 },
  subTitle: { marginTop: moderateScale(2) },
})
