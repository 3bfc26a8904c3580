import { palette, spacing } from 'app/theme'
import { moderateScale } from 'app/theme/scale'
import { StyleSheet } from 'react-native'

export const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingVertical: spacing[3], gap: spacing[2] },
  left: { flexGrow: 1, flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: spacing[3] },
  image: { width: 40, height: 40 },
  icon: { width: 48, height: 48 },
  texts: { flexShrink: 1 },
  titleRow: { flexDirection: 'row', alignItems: 'center', gap: spacing[1] },
  title: { fontSize: moderateScale(17), fontWeight: 'normal', color: palette.black, flexShrink: 1, minWidth: 0 },
  subText: { fontSize: moderateScale(15), color: 'rgba(0, 0, 0, 0.6)' },
  right: { flexShrink: 0, flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end', gap: spacing[2] },
  next: { height: moderateScale(12), transform: [{ rotate: '180deg' }] },
})
