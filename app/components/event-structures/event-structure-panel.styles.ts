import { makeAlpha, palette } from 'app/theme/design-system'
import { moderateScale } from 'app/theme/scale'
import { StyleSheet } from 'react-native'

export const styles = StyleSheet.create({
  panel: { paddingHorizontal: moderateScale(16), paddingVertical: moderateScale(12) },
  grey: { opacity: 0.4 },
  content: { gap: moderateScale(8) },
  /** Faint, so that the text over it stays readable. */
  locked: { opacity: 0.2 },
  header: { flexDirection: 'row', alignItems: 'center', gap: moderateScale(10) },
  titles: { flex: 1 },
  link: { alignSelf: 'flex-end' },
  lock: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    gap: moderateScale(4),
    backgroundColor: makeAlpha(palette.white, 0.9),
  },
})
