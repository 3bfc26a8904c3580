import { moderateScale } from 'app/theme/scale'
import { StyleSheet } from 'react-native'

export const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: moderateScale(12),
    paddingHorizontal: moderateScale(20),
    paddingVertical: moderateScale(8),
  },
  name: { flex: 1 },
  /** As wide as the button that stood there. */
  state: { minWidth: moderateScale(90) },
})
