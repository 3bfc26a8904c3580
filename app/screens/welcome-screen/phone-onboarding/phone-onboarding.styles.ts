import { SCREEN_HEIGHT, SCREEN_WIDTH } from 'app/platform/constants'
import { themePalette } from 'app/theme'
import { moderateScale } from 'app/theme/scale'
import { StyleSheet } from 'react-native'

/** In wide and in low windows the pictures leave room for the rest. */
export const AVATAR_SIZE = Math.min(SCREEN_WIDTH * 0.4, SCREEN_HEIGHT * 0.19, 200)

export const styles = StyleSheet.create({
  picture: {
    width: '100%',
    height: Math.min(moderateScale(240), SCREEN_HEIGHT * 0.28),
    marginBottom: moderateScale(24),
  },
  name: { color: themePalette.black },
  avatar: { alignSelf: 'center', marginBottom: moderateScale(16) },
  plus: { position: 'absolute', top: 0, right: 0, borderRadius: 25, backgroundColor: themePalette.white },
})
