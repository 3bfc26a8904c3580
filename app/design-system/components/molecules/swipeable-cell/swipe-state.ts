import { SCREEN_WIDTH } from 'app/platform/constants'

/** Left and right name the side whose hidden item is uncovered: a row dragged to the right uncovers the left item. */
export type SwipeState = 'closed' | 'openLeft' | 'openRight' | 'swipedAwayLeft' | 'swipedAwayRight'

export const SWIPE_AWAY_VELOCITY_THRESHOLD = 1500
export const SWIPE_AWAY_DISTANCE_THRESHOLD = SCREEN_WIDTH / 2
/** Beyond this distance a row on its way out fades. */
export const SWIPE_AWAY_ANIMATION_DISTANCE_THRESHOLD = SCREEN_WIDTH / 3
const OPEN_THRESHOLD = 50

export const isSwipedAway = (state: SwipeState) => state === 'swipedAwayLeft' || state === 'swipedAwayRight'

/** Where the row's foreground rests; positive is to the right. */
export function offsetOf(state: SwipeState, leftWidth: number, rightWidth: number) {
  return {
    closed: 0,
    openLeft: leftWidth,
    openRight: -rightWidth,
    swipedAwayLeft: SCREEN_WIDTH,
    swipedAwayRight: -SCREEN_WIDTH,
  }[state]
}

/** The state a row takes when the finger lets go. */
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
    // A side without an item has nothing to open to.
    if (before(-OPEN_THRESHOLD, -OPEN_THRESHOLD)) return rightWidth > 0 ? 'openRight' : 'closed'
    if (beyond(OPEN_THRESHOLD, OPEN_THRESHOLD)) return leftWidth > 0 ? 'openLeft' : 'closed'
  }
  if (state === 'openLeft' && before(leftWidth - OPEN_THRESHOLD, -OPEN_THRESHOLD)) return 'closed'
  if (state === 'openRight' && beyond(OPEN_THRESHOLD - rightWidth, OPEN_THRESHOLD)) return 'closed'
  return state
}
