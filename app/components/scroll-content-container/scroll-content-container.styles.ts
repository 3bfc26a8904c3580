import { spacing, themePalette } from 'app/theme'
import { moderateScale } from 'app/theme/scale'
import { StyleSheet } from 'react-native'

export const CLOSE_BUTTON_TOP = spacing[4]

export const styles = StyleSheet.create({
  page: { flex: 1 },
  close: { position: 'absolute', zIndex: 9000, top: CLOSE_BUTTON_TOP, right: spacing[3], padding: spacing[2] },
  hero: { width: '100%' },
  bubble: { position: 'absolute', left: spacing[5], top: spacing[7] },
  content: { paddingHorizontal: spacing[4], paddingBottom: spacing[6] },
  subheader: {
    marginTop: spacing[5],
    fontSize: moderateScale(14),
    lineHeight: moderateScale(18),
    fontWeight: '600',
    letterSpacing: -0.28,
    textAlign: 'left',
    color: themePalette.grey5,
  },
  title: { marginTop: spacing[2], marginBottom: spacing[5], textAlign: 'left' },
})
