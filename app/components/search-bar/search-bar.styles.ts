import { color, spacing } from 'app/theme'
import { moderateScale } from 'app/theme/scale'
import { StyleSheet } from 'react-native'

export const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', width: '100%' },
  field: { flex: 1, height: moderateScale(40), paddingVertical: 0 },
  input: { height: '100%', fontSize: moderateScale(16) },
  icon: { tintColor: color.dim, marginLeft: 0, marginRight: spacing[2] },
  cancel: { alignSelf: 'stretch', overflow: 'hidden' },
  /** As wide as its word, however little of it shows. */
  word: { position: 'absolute', left: 0, height: '100%', justifyContent: 'center' },
})
