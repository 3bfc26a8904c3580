import { moderateScale } from 'app/theme/scale'
import { StyleSheet } from 'react-native'

export const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    width: '100%',
    paddingHorizontal: moderateScale(20),
    paddingVertical: moderateScale(30),
  },
  disabled: { opacity: 0.5 },
  box: { marginRight: moderateScale(20) },
  label: { flex: 1 },
})
