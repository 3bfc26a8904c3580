import { IS_ANDROID } from '../constants'

/**
 * For translucent views with overlapping content: Android would dim each part separately, so that text would fade into
 * its button, and initials shine through a picture. Content outside the view's bounds isn't drawn then.
 */
export const dimmedAsOne = IS_ANDROID ? { needsOffscreenAlphaCompositing: true } : undefined
