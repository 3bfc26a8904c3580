import { moderateScale } from 'app/theme/scale'

/** Shared by the header and the players' rows, so that their columns line up. */
export const LEFT_MARGIN = moderateScale(20)
export const SCORE_COLUMN_WIDTH = moderateScale(50)
export const RIGHT_MARGIN = moderateScale(32)
