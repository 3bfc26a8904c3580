import { moderateScale } from 'app/theme/scale'

/** Distance from the newest message: from here on a button leads back to it. */
export const AWAY = moderateScale(300)
