import { clamp } from 'app/utils/numbers'
import { type SharedValue, withTiming } from 'react-native-reanimated'
import { calculateNewSwipeState, isSwipedAway, offsetOf, type SwipeState } from './swipe-state'
import type { SwipeableCellProps } from './swipeable-cell.types'

const ANIMATION = { duration: 300 }
export const NATURAL_HEIGHT = -1

/** One row's state and position. Only animated values change, so a swipe never re-renders the row. */
export class SwipeRow {
  private state: SwipeState = 'closed'
  private dragStart: number | null = null
  private position = 0
  private measured = { left: 0, right: 0 }
  private height = 0

  constructor(
    private latest: { current: SwipeableCellProps },
    private offset: SharedValue<number>,
    private explicitHeight: SharedValue<number>,
  ) {}

  /** Of the hidden items there are now. */
  private get widths() {
    const { leftHiddenItem, rightHiddenItem } = this.latest.current
    return { left: leftHiddenItem ? this.measured.left : 0, right: rightHiddenItem ? this.measured.right : 0 }
  }

  get isClosed() {
    return this.state === 'closed'
  }

  take(next: SwipeState) {
    if (next === this.state) return
    const wasAway = isSwipedAway(this.state)
    this.state = next
    this.settle()
    this.tellList()
    if (isSwipedAway(next)) this.leave(next)
    else if (wasAway) this.comeBack()
  }

  open() {
    const { defaultOpenState = 'openRight' } = this.latest.current
    if (this.offsetOf(defaultOpenState) !== 0) this.take(defaultOpenState)
  }

  /** The shared list state says whether this is the open row. */
  follow(isActive: boolean) {
    if (isActive && this.isClosed && !this.latest.current.swipeableCellContext.swipingCell) this.open()
    // A dismissed row stays off screen until its owner removes it.
    if (!isActive && !isSwipedAway(this.state)) this.take('closed')
  }

  startDrag() {
    const { index, swipeableCellContext } = this.latest.current
    swipeableCellContext.setSwipingCell(true)
    swipeableCellContext.setActiveIndex(index)
    this.position = this.dragStart = this.offset.value
  }

  drag(distance: number) {
    if (this.dragStart === null) return
    const { onLeftSwipeAway, onRightSwipeAway } = this.latest.current
    const min = onRightSwipeAway ? Number.NEGATIVE_INFINITY : -this.widths.right
    const max = onLeftSwipeAway ? Number.POSITIVE_INFINITY : this.widths.left
    this.position = clamp(this.dragStart + distance, min, max)
    this.offset.value = this.position
  }

  endDrag(velocity: number) {
    if (this.dragStart === null) return
    this.dragStart = null
    const { swipeableCellContext, onLeftSwipeAway, onRightSwipeAway } = this.latest.current
    const { left, right } = this.widths
    const next = calculateNewSwipeState(
      this.state,
      left,
      right,
      this.position,
      velocity,
      !!onLeftSwipeAway,
      !!onRightSwipeAway,
    )
    swipeableCellContext.setSwipingCell(false)
    if (next !== this.state) return this.take(next)
    this.settle()
    this.tellList()
  }

  /** The row is being dismissed: let its list scroll again. */
  abandonDrag() {
    if (this.dragStart === null) return
    this.dragStart = null
    this.latest.current.swipeableCellContext.setSwipingCell(false)
  }

  measureHeight(height: number) {
    if (!isSwipedAway(this.state)) this.height = height
  }

  measureItem(side: 'left' | 'right', width: number) {
    this.measured[side] = width
    if (this.dragStart === null && !this.isClosed) this.settle()
  }

  private offsetOf(state: SwipeState) {
    return offsetOf(state, this.widths.left, this.widths.right)
  }

  private settle() {
    this.offset.value = withTiming(this.offsetOf(this.state), ANIMATION)
  }

  private tellList() {
    const { index, swipeableCellContext } = this.latest.current
    if (this.state === 'openLeft' || this.state === 'openRight') swipeableCellContext.setActiveIndex(index)
    else if (swipeableCellContext.isActive(index)) swipeableCellContext.setActiveIndex(null)
  }

  private leave(state: SwipeState) {
    this.explicitHeight.value = this.height
    this.explicitHeight.value = withTiming(0, ANIMATION)
    const { onLeftSwipeAway, onRightSwipeAway } = this.latest.current
    if (state === 'swipedAwayLeft') onLeftSwipeAway?.()
    else onRightSwipeAway?.()
  }

  private comeBack() {
    const { explicitHeight } = this
    explicitHeight.value = withTiming(this.height, ANIMATION, (isFinished) => {
      if (isFinished) explicitHeight.value = NATURAL_HEIGHT // else it was swiped away again meanwhile
    })
  }
}
