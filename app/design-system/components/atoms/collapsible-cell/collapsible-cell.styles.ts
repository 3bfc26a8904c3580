import { palette } from 'app/theme/design-system'
import { moderateScale } from 'app/theme/scale'
import { StyleSheet } from 'react-native'

export const styles = StyleSheet.create({
  cell: { alignItems: 'center' },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    width: '100%',
    paddingHorizontal: moderateScale(20),
    paddingVertical: moderateScale(16),
    backgroundColor: palette.white,
  },
  title: { flexShrink: 1 },
  spacer: { flexGrow: 1 },
  leftIcon: { marginRight: moderateScale(10) },
  rightIcon: { marginLeft: moderateScale(10) },
  body: { width: '100%' },
})
