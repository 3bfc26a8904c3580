import { makeAlpha, palette } from 'app/theme/design-system'
import { moderateScale } from 'app/theme/scale'
import { StyleSheet } from 'react-native'
import { THUMBNAIL_HEIGHT } from './media-thumbnail'

export const styles = StyleSheet.create({
  disabled: { opacity: 0.3 },
  body: { flex: 1 },
  /** In front of the rows below, which the list of mentions overlaps. */
  post: { zIndex: 1, backgroundColor: palette.white },
  /** The loader, as high as the `PersonaHeader` that replaces it. */
  persona: { height: 34 + 2 * moderateScale(20) },
  content: {
    zIndex: 1,
    flexDirection: 'row',
    gap: moderateScale(12),
    height: THUMBNAIL_HEIGHT,
    paddingHorizontal: moderateScale(20),
  },
  field: { flex: 1 },
  input: { height: '100%' },
  lost: { paddingTop: moderateScale(14), paddingHorizontal: moderateScale(20), textAlign: 'center' },
  mediaButton: { alignSelf: 'center', paddingVertical: moderateScale(14) },
  row: { backgroundColor: palette.white },
  choice: { color: palette.grey },
  cover: { ...StyleSheet.absoluteFill, zIndex: 2, backgroundColor: makeAlpha(palette.white, 0.5) },
})
