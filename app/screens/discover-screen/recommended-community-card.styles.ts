import { DROP_SHADOW_STYLE, palette } from 'app/theme/design-system'
import { moderateScale } from 'app/theme/scale'
import { StyleSheet } from 'react-native'

const RADIUS = 10
const BANNER_HEIGHT = moderateScale(70)
const EDGE = moderateScale(15)

export const styles = StyleSheet.create({
  card: { ...DROP_SHADOW_STYLE, borderRadius: RADIUS, backgroundColor: palette.white },
  banner: { height: BANNER_HEIGHT, justifyContent: 'center', alignItems: 'flex-end' },
  picture: {
    position: 'absolute',
    width: '100%',
    height: '100%',
    borderTopLeftRadius: RADIUS,
    borderTopRightRadius: RADIUS,
  },
  join: { marginRight: moderateScale(20) },
  avatar: { position: 'absolute', top: EDGE, left: EDGE },
  /** Below the avatar. */
  texts: {
    gap: moderateScale(4),
    paddingTop: EDGE + moderateScale(72) - BANNER_HEIGHT + moderateScale(8),
    paddingHorizontal: EDGE,
    paddingBottom: EDGE,
  },
  name: { flexGrow: 0, flexBasis: 'auto' },
  events: { marginTop: moderateScale(6) },
  days: { flexDirection: 'row', alignItems: 'center', gap: moderateScale(4) },
  more: { alignSelf: 'flex-start', paddingVertical: moderateScale(4) },
})
