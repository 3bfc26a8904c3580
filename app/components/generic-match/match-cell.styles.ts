import { spacing } from 'app/theme'
import { StyleSheet } from 'react-native'

/** Fixed, so that long lists can compute the position of a row. */
export const ITEM_HEIGHT = 66

export const styles = StyleSheet.create({
  cell: {
    position: 'relative',
    zIndex: 0,
    height: ITEM_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing[2],
    paddingHorizontal: spacing[2],
    overflow: 'hidden',
  },
  rank: { position: 'relative', width: 30, height: 30 },
  character: { position: 'relative', width: 44, height: 44 },
  texts: { position: 'relative' },
  result: {
    position: 'absolute',
    left: 108,
    top: 16,
    width: 110,
    flexDirection: 'row',
    alignItems: 'baseline',
    gap: 6,
  },
  outcome: { minWidth: 12 },
  info: { flexDirection: 'row' },
})
