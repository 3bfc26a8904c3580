import { moderateScale } from 'app/theme/scale'
import { StyleSheet } from 'react-native'

export const styles = StyleSheet.create({
  main: { gap: moderateScale(16), padding: moderateScale(20) },
  status: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 10 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  game: { flexShrink: 1 },
  details: { gap: moderateScale(8) },
  fact: { flexDirection: 'row', gap: 10 },
  factTexts: { flex: 1, gap: 4 },
  host: { flexDirection: 'row', alignItems: 'center', gap: 12, marginTop: 10 },
  hostTexts: { flex: 1, gap: 2 },
  hostName: { flexGrow: 0, flexBasis: 'auto' },
})
