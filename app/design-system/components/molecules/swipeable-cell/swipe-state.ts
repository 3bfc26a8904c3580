import { SCREEN_WIDTH } from 'app/platform/constants'

/** Left and right name the side of the revealed item: a drag to the right reveals the left item. */
export type SwipeState = 'closed' | 'openLeft' | 'openRight' | 'swipedAwayLeft' | 'swipedAwayRight'

export const SWIPE_AWAY_VELOCITY_THRESHOLD = 1500
export const SWIPE_AWAY_DISTANCE_THRESHOLD = SCREEN_WIDTH / 2
/** A dismissed row fades beyond this distance. */
export const SWIPE_AWAY_ANIMATION_DISTANCE_THRESHOLD = SCREEN_WIDTH / 3
const OPEN_THRESHOLD = 50
/** How far a finger moves before a tap becomes a drag, or before a vertical drag is left to the list. */
export const SLACK = 20
/** Milliseconds until a press is a long one. */
export const HOLD_TIME = 500

export const isSwipedAway = (state: SwipeState) => state === 'swipedAwayLeft' || state === 'swipedAwayRight'

/** The foreground's resting position; positive is to the right. */
export function offsetOf(state: SwipeState, leftWidth: number, rightWidth: number) {
  return {
    closed: 0,
    openLeft: leftWidth,
    openRight: -rightWidth,
    swipedAwayLeft: SCREEN_WIDTH,
    swipedAwayRight: -SCREEN_WIDTH,
  }[state]
}

/** The state after the finger is released. */
export function calculateNewSwipeState(
  state: SwipeState,
  leftWidth: number,
  rightWidth: number,
  offset: number,
  velocity: number,
  canSwipeAwayLeft: boolean,
  canSwipeAwayRight: boolean,
): SwipeState {
  const beyond = (distance: number, speed: number) => offset > distance || velocity > speed
  const before = (distance: number, speed: number) => offset < distance || velocity < speed

  if (canSwipeAwayRight && before(-SWIPE_AWAY_DISTANCE_THRESHOLD, -SWIPE_AWAY_VELOCITY_THRESHOLD))
    return 'swipedAwayRight'
  if (canSwipeAwayLeft && beyond(SWIPE_AWAY_DISTANCE_THRESHOLD, SWIPE_AWAY_VELOCITY_THRESHOLD)) return 'swipedAwayLeft'
  if (state === 'closed') {
    // A side without an item can't open.
    if (before(-OPEN_THRESHOLD, -OPEN_THRESHOLD)) return rightWidth > 0 ? 'openRight' : 'closed'
    if (beyond(OPEN_THRESHOLD, OPEN_THRESHOLD)) return leftWidth > 0 ? 'openLeft' : 'closed'
  }
  if (state === 'openLeft' && before(leftWidth - OPEN_THRESHOLD, -OPEN_THRESHOLD)) return 'closed'
  if (state === 'openRight' && beyond(OPEN_THRESHOLD - rightWidth, OPEN_THRESHOLD)) return 'closed'
  return state
}
