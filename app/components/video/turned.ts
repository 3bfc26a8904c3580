import type { DeviceOrientation } from 'app/models/device-store/device-store'
import { IS_ANDROID } from 'app/platform/constants'
import { moderateScale } from 'app/theme/scale'
import type { ViewStyle } from 'react-native'
import type { EdgeInsets } from 'react-native-safe-area-context'

interface Screen {
  width: number
  height: number
}

const turns = { PORTRAIT: '0deg', LANDSCAPE: '-90deg', LANDSCAPE_REVERSE: '90deg' } as const

/** The app itself stays upright: the full-screen view turns its content with the device. */
export function turnedBox({ width, height }: Screen, orientation: DeviceOrientation) {
  const isUpright = orientation === 'PORTRAIT'
  const box = isUpright ? { width, height } : { width: height, height: width }
  return {
    ...box,
    position: 'absolute',
    left: (width - box.width) / 2,
    top: (height - box.height) / 2,
    transform: [{ rotate: turns[orientation] }],
  } as const satisfies ViewStyle
}

/** A touch's place along the turned content's horizontal axis. */
export const alongBar = ({ pageX, pageY }: { pageX: number; pageY: number }, orientation: DeviceOrientation) =>
  ({ PORTRAIT: pageX, LANDSCAPE: -pageY, LANDSCAPE_REVERSE: pageY })[orientation]

/** Keeps the controls clear of notches: the insets of the upright screen, at the sides where they are after the turn. */
export function getControlContainerStyle(
  orientation: DeviceOrientation,
  { top = 0, bottom = 0, left = 0, right = 0 }: Partial<EdgeInsets>,
): ViewStyle {
  const bar = IS_ANDROID ? moderateScale(14) : 0
  const [first, last] = [top + bar, bottom + bar]
  const margins = {
    PORTRAIT: { marginTop: first, marginBottom: last, marginLeft: left, marginRight: right },
    LANDSCAPE: { marginTop: left, marginBottom: right, marginLeft: last, marginRight: first },
    LANDSCAPE_REVERSE: { marginTop: right, marginBottom: left, marginLeft: first, marginRight: last },
  }
  return { flex: 1, ...margins[orientation] }
}
