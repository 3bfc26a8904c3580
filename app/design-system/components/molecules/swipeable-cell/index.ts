export type { SwipeState } from './swipe-state'
export { SwipeableCell } from './swipeable-cell'
export { type SwipeableCellContext, SwipeableCellContextModel } from './swipeable-cell-context'
