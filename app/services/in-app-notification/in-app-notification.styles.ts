import { DROP_SHADOW_STYLE, palette } from 'app/theme/design-system'
import { StyleSheet } from 'react-native'

export const styles = StyleSheet.create({
  card: {
    ...DROP_SHADOW_STYLE,
    position: 'absolute',
    zIndex: 100,
    userSelect: 'none', // the second press of a double one would select its words
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 56,
    paddingHorizontal: 16,
    paddingVertical: 8,
    borderRadius: 15,
    backgroundColor: palette.white,
  },
  hidden: { pointerEvents: 'none' },
  middle: { flex: 1, gap: 6 },
  track: { height: 5, borderRadius: 2.5, overflow: 'hidden', backgroundColor: palette.lightGrey },
  fill: { height: 5, backgroundColor: palette.tolvaBlue },
})
