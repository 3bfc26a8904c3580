import { SCREEN_WIDTH } from 'app/platform/constants'
import { DROP_SHADOW_STYLE, palette } from 'app/theme/design-system'
import { moderateScale } from 'app/theme/scale'
import { StyleSheet } from 'react-native'

export const styles = StyleSheet.create({
  copy: { position: 'absolute', top: 0, left: 0, right: 0, opacity: 0, zIndex: -1, pointerEvents: 'none' },
  list: {
    ...DROP_SHADOW_STYLE,
    position: 'absolute',
    right: moderateScale(20),
    width: SCREEN_WIDTH - moderateScale(60),
    maxHeight: moderateScale(300),
    zIndex: 1,
    borderWidth: 1,
    borderColor: palette.lightGrey,
    backgroundColor: palette.white,
  },
})
