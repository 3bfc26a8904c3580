import { palette } from 'app/theme/design-system'
import { moderateScale } from 'app/theme/scale'
import { StyleSheet } from 'react-native'

export const styles = StyleSheet.create({
  page: { flexGrow: 1, gap: moderateScale(12), padding: moderateScale(20) },
  mascot: { width: moderateScale(110), alignSelf: 'center' },
  list: { alignSelf: 'stretch' },
  marker: { tintColor: palette.tolvaBlue },
  field: { minHeight: moderateScale(120), alignItems: 'flex-start', paddingVertical: moderateScale(10) },
  reason: { minHeight: moderateScale(48) },
  notice: { flexDirection: 'row', gap: moderateScale(12), alignItems: 'flex-start' },
  noticeText: { flex: 1 },
  button: { alignSelf: 'center', marginTop: 'auto' },
  cancel: { alignSelf: 'center' },
  error: { minHeight: moderateScale(18) },
})
