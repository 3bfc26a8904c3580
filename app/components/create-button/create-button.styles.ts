import { circle } from 'app/theme/circle'
import { palette } from 'app/theme/design-system'
import { moderateScale } from 'app/theme/scale'
import { StyleSheet } from 'react-native'

const MAIN_BUTTON_SIZE = moderateScale(50)
const SECONDARY_BUTTON_SIZE = moderateScale(40)
export const SECONDARY_BUTTON_DISTANCE = moderateScale(55)
/** At rest a secondary button is centred under the main one. */
const inset = (MAIN_BUTTON_SIZE - SECONDARY_BUTTON_SIZE) / 2

const disc = (size: number) =>
  ({
    ...circle(size),
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    backgroundColor: palette.tolvaBlue,
  }) as const

export const styles = StyleSheet.create({
  /** Phones ignore touches outside a parent's bounds, so the container has room for the open fan. */
  container: {
    position: 'absolute',
    right: moderateScale(22),
    zIndex: 2,
    paddingTop: SECONDARY_BUTTON_DISTANCE,
    paddingLeft: SECONDARY_BUTTON_DISTANCE,
  },
  /** Covers the secondary buttons, which come after it in the keyboard's order. */
  above: { zIndex: 1 },
  main: disc(MAIN_BUTTON_SIZE),
  grey: { ...StyleSheet.absoluteFill, backgroundColor: palette.lightGrey },
  fanned: { position: 'absolute', bottom: inset, right: inset },
  secondary: disc(SECONDARY_BUTTON_SIZE),
})
