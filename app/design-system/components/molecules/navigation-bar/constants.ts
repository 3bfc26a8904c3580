import { STATUS_BAR_HEIGHT } from 'app/platform/constants'
import { moderateScale } from 'app/theme/scale'
import { clamp } from 'app/utils/numbers'

/** The taller the status bar, the less padding the bar adds. */
const topSpace = (statusBar: number) => 24 - 10 * clamp(statusBar / 60, 0, 1)

export const NAVBAR_MAIN_CONTAINER_HEIGHT = moderateScale(40)
export const NAVBAR_MAIN_CONTAINER_PADDING_TOP = moderateScale(topSpace(STATUS_BAR_HEIGHT))
export const NAVBAR_MAIN_CONTAINER_PADDING_BOTTOM = moderateScale(6)
export const TOTAL_NAVIGATION_BAR_HEIGHT =
  NAVBAR_MAIN_CONTAINER_PADDING_TOP + NAVBAR_MAIN_CONTAINER_HEIGHT + NAVBAR_MAIN_CONTAINER_PADDING_BOTTOM

export const NAVBAR_ACCESSORY_MARGIN = moderateScale(15)
