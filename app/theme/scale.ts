import { SCREEN_HEIGHT, SCREEN_WIDTH } from 'app/platform/constants'
import { clamp } from 'app/utils/numbers'

/** Of the phone that the designs are drawn for. */
const DESIGN_WIDTH = 375

/** Tablets and browser windows show more, not everything larger. */
const within = (ratio: number) => clamp(ratio, 0.85, 1.3)

const widthRatio = within(Math.min(SCREEN_WIDTH, SCREEN_HEIGHT) / DESIGN_WIDTH)

export const horizontalScale = (size: number) => size * widthRatio

/** Follows the screen's width by `factor` of the way: the scaling of nearly every size. */
export const moderateScale = (size: number, factor = 0.5) => size + (horizontalScale(size) - size) * factor
