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
  result: { position: 'absolute', left: 114, top: 16, width: 80 },
  info: { flexDirection: 'row' },
})
