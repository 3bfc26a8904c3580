import { palette } from 'app/theme/design-system'
import { moderateScale } from 'app/theme/scale'
import { FONT_SIZES } from 'app/theme/typography'
import { StyleSheet } from 'react-native'

/** Height of the white panel in its initial state. */
export const DEFAULT_GET_STARTED_CONTAINER_HEIGHT = moderateScale(203)

export const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    paddingBottom: DEFAULT_GET_STARTED_CONTAINER_HEIGHT,
    backgroundColor: palette.tolvaBlue,
  },
  logo: { height: moderateScale(52) },
  tagLine: { marginTop: moderateScale(8), letterSpacing: 2 },
  /** Shrinks in low windows, with its margins. */
  room: { flex: 1, width: '100%' },
  artwork: { position: 'absolute', top: moderateScale(16), bottom: moderateScale(16), left: 0, right: 0 },
  footer: { marginHorizontal: moderateScale(24), marginBottom: moderateScale(20) },
  panel: {
    position: 'absolute',
    bottom: 0,
    left: 0,
    right: 0,
    alignItems: 'center',
    borderTopLeftRadius: 24,
    borderTopRightRadius: 24,
    backgroundColor: palette.white,
    overflow: 'hidden',
  },
  buttons: {
    width: '100%',
    maxWidth: 420,
    gap: moderateScale(12),
    paddingHorizontal: moderateScale(24),
    paddingTop: moderateScale(24),
  },
  login: { borderWidth: 1, borderColor: palette.black, backgroundColor: palette.white },
  loginText: { fontSize: FONT_SIZES.subBody, color: palette.black },
  joinText: { fontSize: FONT_SIZES.subBody },
})
