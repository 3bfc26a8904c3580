import type { DeviceOrientation } from 'app/models/device-store/device-store'
import { useStores } from 'app/models/root-store/root-store-context'
import { IS_ANDROID } from 'app/platform/constants'
import { useAppWindow } from 'app/platform/window/safe-area'
import { moderateScale } from 'app/theme/scale'
import type { ViewStyle } from 'react-native'
import type { EdgeInsets } from 'react-native-safe-area-context'

interface Screen {
  width: number
  height: number
}

const turns = { PORTRAIT: '0deg', LANDSCAPE: '-90deg', LANDSCAPE_REVERSE: '90deg' } as const

/** Orientation of full-screen content. A window that is already wide, as in browsers, needs no rotation. */
export function useTurn() {
  const { deviceStore } = useStores()
  const { width, height } = useAppWindow()
  const orientation: DeviceOrientation = (width < height && deviceStore.deviceOrientation) || 'PORTRAIT'
  return { orientation, screen: { width, height } }
}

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

/** Keeps the controls clear of notches: applies the upright screen's insets to the matching sides after rotation. */
export function getControlContainerStyle(
  orientation: DeviceOrientation,
  { top = 0, bottom = 0, left = 0, right = 0 }: Partial<EdgeInsets>,
) {
  const bar = IS_ANDROID ? moderateScale(14) : 0
  const [first, last] = [top + bar, bottom + bar]
  const margins = {
    PORTRAIT: { marginTop: first, marginBottom: last, marginLeft: left, marginRight: right },
    LANDSCAPE: { marginTop: left, marginBottom: right, marginLeft: last, marginRight: first },
    LANDSCAPE_REVERSE: { marginTop: right, marginBottom: left, marginLeft: first, marginRight: last },
  }
  return { flex: 1, ...margins[orientation] }
}

interface Turn {
  orientation: DeviceOrientation
  screen: Screen
  insets: Partial<EdgeInsets>
}

/**
 * Distance of a touch from the left end of a bar that is centred among the controls. Computed from the page's
 * coordinates, since browsers ignore the rotation in those relative to the bar.
 */
export function placeOnBar({ pageX, pageY }: { pageX: number; pageY: number }, width: number, turn: Turn) {
  const { orientation, screen, insets } = turn
  const { marginLeft, marginRight } = getControlContainerStyle(orientation, insets)
  const fromMiddle = {
    PORTRAIT: pageX - screen.width / 2,
    LANDSCAPE: screen.height / 2 - pageY,
    LANDSCAPE_REVERSE: pageY - screen.height / 2,
  }
  return fromMiddle[orientation] - (marginLeft - marginRight) / 2 + width / 2
}
