import { DROP_SHADOW_STYLE, palette } from 'app/theme/design-system'
import { StyleSheet } from 'react-native'

const RADIUS = 15

export const styles = StyleSheet.create({
  card: { ...DROP_SHADOW_STYLE, borderRadius: RADIUS, backgroundColor: palette.white },
  closed: { borderBottomWidth: 1, borderBottomColor: palette.lightGrey },
  picture: {
    width: '100%',
    aspectRatio: 16 / 9,
    borderTopLeftRadius: RADIUS,
    borderTopRightRadius: RADIUS,
    backgroundColor: palette.passiveGrey,
  },
  /** As high as the picture. */
  bannerFrame: { position: 'absolute', top: 0, left: 0, right: 0, aspectRatio: 16 / 9, pointerEvents: 'none' },
  banner: { position: 'absolute', right: -5, bottom: 10, width: 102, height: 28 },
  chip: { position: 'absolute', top: 10, left: 10 },
  details: { paddingTop: 11, paddingHorizontal: 14 },
  largeDetails: { minHeight: 95 + 11, gap: 7, paddingBottom: 8 },
  top: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 8,
    paddingBottom: 8,
  },
  smallDetails: { minHeight: 100, gap: 4, paddingBottom: 8 },
  host: { flexGrow: 0, flexBasis: 'auto' },
  hostAlone: { marginTop: 4 },
  engagement: { paddingHorizontal: 14 },
})
