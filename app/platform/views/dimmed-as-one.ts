import { IS_ANDROID } from '../constants'

/**
 * For a view with an opacity in which something lies over something else: Android would dim each part by itself. Words
 * would fade into their button, and initials shine through a picture. What lies outside of the view isn't drawn then.
 */
export const dimmedAsOne = IS_ANDROID ? { needsOffscreenAlphaCompositing: true } : undefined
