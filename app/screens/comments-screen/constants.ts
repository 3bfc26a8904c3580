import { moderateScale } from 'app/theme/scale'

/** Height of the bar below a comment that shows or hides its replies. */
export const SHOW_HIDE_REPLIES_CONTAINER_HEIGHT = moderateScale(40)
/** Width of the actions behind a comment. */
export const SWIPE_CONTAINER_WIDTH = 160
/** Milliseconds to wait for the keyboard to open before scrolling. */
export const KEYBOARD_ANIMATION_TIME = 500
