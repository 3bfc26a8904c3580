import { color, spacing } from 'app/theme'
import { circle } from 'app/theme/circle'
import { moderateScale } from 'app/theme/scale'
import { StyleSheet } from 'react-native'

export const styles = StyleSheet.create({
  /** Its border lies over the content below. */
  screenHeader: { backgroundColor: color.homeHeader, zIndex: 1 },
  search: { marginTop: spacing[2] },
  content: { flexGrow: 1, paddingHorizontal: spacing[4] },
  loader: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  placeholderTitleLine: { width: '40%', height: moderateScale(18), borderRadius: 4 },
  placeholderTextLine: { width: '70%', height: moderateScale(8), borderRadius: 4 },
  picture: circle(50),
  mark: { height: moderateScale(12), tintColor: '#000000aa' },
})
