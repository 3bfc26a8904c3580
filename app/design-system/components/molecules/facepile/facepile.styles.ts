import { palette } from 'app/theme/design-system'
import { moderateScale } from 'app/theme/scale'
import { StyleSheet } from 'react-native'

export const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  bubble: {
    alignSelf: 'flex-end',
    zIndex: 10,
    backgroundColor: palette.tolvaBlue,
    borderWidth: 1,
    borderColor: palette.white,
    paddingHorizontal: moderateScale(6),
    overflow: 'hidden',
  },
  count: { fontSize: moderateScale(11), lineHeight: moderateScale(11), marginVertical: moderateScale(1.5) },
})
