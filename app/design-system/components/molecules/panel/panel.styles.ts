import { moderateScale } from 'app/theme/scale'
import { StyleSheet } from 'react-native'

export const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: moderateScale(20),
    paddingVertical: moderateScale(9),
  },
  left: { marginRight: moderateScale(10) },
  right: { marginLeft: moderateScale(8) },
  middle: { flexGrow: 1, flexShrink: 1, marginRight: moderateScale(8) },
  texts: { justifyContent: 'center' },
  line: { flexDirection: 'row', width: '100%' },
})
