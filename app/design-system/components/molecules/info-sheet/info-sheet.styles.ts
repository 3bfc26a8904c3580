import { moderateScale } from 'app/theme/scale'
import { StyleSheet } from 'react-native'

export const styles = StyleSheet.create({
  sheet: { flex: 1, alignItems: 'center', padding: moderateScale(20), paddingBottom: moderateScale(42) },
  close: { alignSelf: 'flex-end' },
  separator: { width: '70%', height: 1, marginTop: moderateScale(15), marginBottom: moderateScale(30) },
  list: { flex: 1, width: '100%' },
  term: { marginBottom: moderateScale(5) },
  footnote: { paddingTop: moderateScale(12) },
  explanation: { marginBottom: moderateScale(27) },
})
