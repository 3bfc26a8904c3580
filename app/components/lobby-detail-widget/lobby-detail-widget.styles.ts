import { circle } from 'app/theme/circle'
import { DROP_SHADOW_STYLE, palette } from 'app/theme/design-system'
import { moderateScale } from 'app/theme/scale'
import { StyleSheet } from 'react-native'

export const LOBBY_DETAIL_WIDGET_HEIGHT = moderateScale(60)
/** On both sides of the open card. */
export const LOBBY_DETAIL_WIDGET_MARGIN = moderateScale(20)
/** The visible part of the closed card. */
export const LOBBY_DETAIL_WIDGET_COLLAPSED_WIDTH = moderateScale(38)

export const styles = StyleSheet.create({
  holder: {
    position: 'absolute',
    zIndex: 5,
    left: 0,
    bottom: moderateScale(15),
    height: LOBBY_DETAIL_WIDGET_HEIGHT + 5,
  },
  card: {
    ...DROP_SHADOW_STYLE,
    flexDirection: 'row',
    alignItems: 'center',
    height: LOBBY_DETAIL_WIDGET_HEIGHT,
    borderRadius: moderateScale(15),
    backgroundColor: palette.white,
  },
  whole: { ...StyleSheet.absoluteFill, borderRadius: moderateScale(15) },
  texts: { flex: 1, paddingHorizontal: moderateScale(16), gap: 2, pointerEvents: 'none' },
  buttons: { flexDirection: 'row', gap: moderateScale(12), paddingRight: moderateScale(14) },
  circle: {
    ...circle(moderateScale(36)),
    alignItems: 'center',
    justifyContent: 'center',
  },
  messages: { backgroundColor: palette.tolvaBlue },
  strip: {
    width: LOBBY_DETAIL_WIDGET_COLLAPSED_WIDTH,
    marginLeft: 'auto',
    alignItems: 'center',
    justifyContent: 'center',
  },
})
