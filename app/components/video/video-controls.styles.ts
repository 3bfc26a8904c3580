import { circle } from 'app/theme/circle'
import { moderateScale } from 'app/theme/scale'
import { StyleSheet } from 'react-native'

const EDGE = moderateScale(15)

export const styles = StyleSheet.create({
  layer: { alignItems: 'center', justifyContent: 'center' },
  dimmed: { backgroundColor: 'rgba(0, 0, 0, 0.3)' },
  middle: { flexDirection: 'row', gap: 50 },
  failure: { alignItems: 'center', gap: 12, paddingHorizontal: 50 },
  corner: {
    ...circle(moderateScale(28)),
    position: 'absolute',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.7)',
  },
  topLeft: { top: EDGE, left: EDGE },
  topRight: { top: EDGE, right: EDGE },
  bottomRight: { bottom: EDGE, right: EDGE },
})
