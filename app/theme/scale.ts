import { SCREEN_HEIGHT, SCREEN_WIDTH } from 'app/platform/constants'
import { clamp } from 'app/utils/numbers'

/** Screen width in the designs. */
const DESIGN_WIDTH = 375

/** Tablets and browser windows show more content, not larger content. */
const within = (ratio: number) => clamp(ratio, 0.85, 1.3)

const widthRatio = within(Math.min(SCREEN_WIDTH, SCREEN_HEIGHT) / DESIGN_WIDTH)

export const horizontalScale = (size: number) => size * widthRatio

/** Scales a size by `factor` of the screen's deviation from the design: used for nearly every size. */
export const moderateScale = (size: number, factor = 0.5) => size + (horizontalScale(size) - size) * factor
