import { color, spacing, themePalette } from 'app/theme'
import { circle } from 'app/theme/circle'
import { moderateScale } from 'app/theme/scale'
import { StyleSheet } from 'react-native'

const PICTURE_SIZE = 93

export const styles = StyleSheet.create({
  icon: { alignItems: 'center' },
  dimmed: { opacity: 0.5 },
  picture: { ...circle(PICTURE_SIZE), overflow: 'hidden', borderColor: themePalette.tolvaBlue },
  selected: { borderWidth: 3 },
  removable: { borderColor: color.errorMessage },
  mark: { position: 'absolute', top: 0, right: spacing[1], width: moderateScale(20), height: moderateScale(20) },
  caption: {
    width: PICTURE_SIZE * 1.1,
    marginTop: spacing[2],
    fontSize: 15,
    fontWeight: 'normal',
    letterSpacing: -0.74,
    textAlign: 'center',
    color: themePalette.black,
  },
})
