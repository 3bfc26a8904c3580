import { moderateScale } from 'app/theme/scale'
import { StyleSheet } from 'react-native'

export const styles = StyleSheet.create({
  scroll: { width: '100%' },
  content: {
    alignItems: 'center',
    gap: moderateScale(16),
    paddingTop: moderateScale(20),
    paddingHorizontal: moderateScale(20),
  },
  header: { flexDirection: 'row', alignItems: 'center', gap: moderateScale(8) },
  field: { width: '100%' },
  question: { flexDirection: 'row' },
  button: { width: '68%' },
})
