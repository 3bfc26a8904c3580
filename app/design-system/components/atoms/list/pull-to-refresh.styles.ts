import { circle } from 'app/theme/circle'
import { DROP_SHADOW_STYLE, palette } from 'app/theme/design-system'
import { StyleSheet } from 'react-native'

export const SIZE = 36

export const styles = StyleSheet.create({
  disc: {
    ...DROP_SHADOW_STYLE,
    ...circle(SIZE),
    position: 'absolute',
    top: 0,
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: palette.white,
    pointerEvents: 'none',
  },
})
