import { circle } from 'app/theme/circle'
import { palette } from 'app/theme/design-system'
import { moderateScale } from 'app/theme/scale'
import { StyleSheet } from 'react-native'

export const USER_AVATAR_SIZE = 24
const RING = moderateScale(USER_AVATAR_SIZE) + 6

export const styles = StyleSheet.create({
  button: { flex: 1, alignItems: 'center', justifyContent: 'center', marginHorizontal: 1 },
  ring: {
    ...circle(RING),
    position: 'absolute',
    top: -3,
    left: -3,
    borderWidth: 2,
    borderColor: palette.tolvaBlue,
  },
})
