import { spacing, themePalette } from 'app/theme'
import { moderateScale } from 'app/theme/scale'
import { StyleSheet } from 'react-native'

export const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', marginVertical: spacing[2] },
  picture: { position: 'relative' },
  selected: { position: 'absolute', top: spacing[1], right: spacing[1], zIndex: 1, width: 10, height: 10 },
  texts: { flex: 1, marginLeft: spacing[4] },
  titleRow: { flexGrow: 0, flexBasis: 'auto' },
  title: {
    fontFamily: 'Gotham-Book',
    fontSize: moderateScale(17),
    lineHeight: moderateScale(22),
    letterSpacing: -0.41,
    color: themePalette.black,
  },
  subTitle: {
    fontSize: moderateScale(15),
    lineHeight: moderateScale(20),
    letterSpacing: -0.24,
    color: '#00000099',
  },
  right: { flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end', minWidth: '10%' },
  action: { height: undefined, minHeight: 24, minWidth: 24 },
  icon: { height: moderateScale(12), tintColor: '#000000aa', transform: [{ rotate: '180deg' }] },
})
