import { clamp } from 'app/utils/numbers'
import type { RowMotion } from './row-motion'
import { calculateNewSwipeState, isSwipedAway, offsetOf, type SwipeState } from './swipe-state'
import type { SwipeableCellProps } from './swipeable-cell.types'

/** One row's state. */
export class SwipeRow {
  private state: SwipeState = 'closed'
  private dragStart: number | null = null
  private position = 0

  constructor(
    private latest: { readonly current: SwipeableCellProps },
    private motion: RowMotion,
    private onOpenChanged: (isOpen: boolean) => void,
  ) {}

  /** Widths of the current hidden items; 0 for a missing one. */
  private get widths() {
    const { leftHiddenItem, rightHiddenItem } = this.latest.current
    return {
      left: leftHiddenItem ? this.motion.widthOf('left') : 0,
      right: rightHiddenItem ? this.motion.widthOf('right') : 0,
    }
  }

  take(next: SwipeState) {
    if (next === this.state) return
    const wasAway = isSwipedAway(this.state)
    this.state = next
    this.settle()
    this.tellList()
    this.onOpenChanged(next === 'openLeft' || next === 'openRight')
    if (isSwipedAway(next)) this.leave(next)
    else if (wasAway) this.motion.expand()
  }

  open() {
    const { defaultOpenState = 'openRight' } = this.latest.current
    if (this.state === 'closed' && this.offsetOf(defaultOpenState) !== 0) this.take(defaultOpenState)
  }

  /** For rows that a tap opens. */
  tap() {
    if (this.state === 'closed') this.open()
    else if (this.latest.current.closeCellOnTap) this.take('closed')
  }

  /** The shared list state says whether this is the open row. */
  follow(isActive: boolean) {
    if (isActive && !this.latest.current.swipeableCellContext.swipingCell) this.open()
    // A dismissed row stays off screen until its owner removes it.
    if (!isActive && !isSwipedAway(this.state)) this.take('closed')
  }

  startDrag() {
    const { index, swipeableCellContext } = this.latest.current
    swipeableCellContext.setSwipingCell(true)
    swipeableCellContext.setActiveIndex(index)
    this.position = this.dragStart = this.motion.offset
  }

  drag(distance: number) {
    if (this.dragStart === null) return
    const { onLeftSwipeAway, onRightSwipeAway } = this.latest.current
    const { left, right } = this.widths
    const min = onRightSwipeAway ? Number.NEGATIVE_INFINITY : -right
    const max = onLeftSwipeAway ? Number.POSITIVE_INFINITY : left
    this.position = clamp(this.dragStart + distance, min, max)
    this.motion.move(this.position)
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

  /** For a row that unmounts during a drag: lets its list scroll again. */
  abandonDrag() {
    if (this.dragStart === null) return
    this.dragStart = null
    this.latest.current.swipeableCellContext.setSwipingCell(false)
  }

  /** The width of a hidden item has changed. */
  itemResized() {
    if (this.dragStart === null && this.state !== 'closed') this.settle()
  }

  /** Closes an open row whose hidden item is gone: it would show a gap. */
  itemRemoved() {
    const { leftHiddenItem, rightHiddenItem } = this.latest.current
    const isHole = this.state === 'openLeft' ? !leftHiddenItem : this.state === 'openRight' && !rightHiddenItem
    if (isHole) this.take('closed')
  }

  private offsetOf(state: SwipeState) {
    const { left, right } = this.widths
    return offsetOf(state, left, right)
  }

  private settle() {
    this.motion.glide(this.offsetOf(this.state))
  }

  private tellList() {
    const { index, swipeableCellContext } = this.latest.current
    if (this.state === 'openLeft' || this.state === 'openRight') swipeableCellContext.setActiveIndex(index)
    else if (swipeableCellContext.isActive(index)) swipeableCellContext.setActiveIndex(null)
  }

  private leave(state: SwipeState) {
    this.motion.collapse()
    const { onLeftSwipeAway, onRightSwipeAway } = this.latest.current
    if (state === 'swipedAwayLeft') onLeftSwipeAway?.()
    else onRightSwipeAway?.()
  }
}
