import { palette } from 'app/theme/design-system'
import { moderateScale } from 'app/theme/scale'
import { StyleSheet } from 'react-native'

export const styles = StyleSheet.create({
  bar: { flex: 1, backgroundColor: palette.white },
  search: { marginHorizontal: moderateScale(20), marginBottom: moderateScale(10) },
  fill: { flex: 1 },
  body: { flex: 1, paddingBottom: moderateScale(10) },
  noResults: { alignItems: 'center', gap: moderateScale(4), padding: moderateScale(40) },
})
