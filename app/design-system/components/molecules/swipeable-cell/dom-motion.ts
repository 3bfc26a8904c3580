import { SCREEN_WIDTH } from 'app/platform/constants'
import { ANIMATION_TIME, type RowMotion, type Side } from './row-motion'
import { SWIPE_AWAY_ANIMATION_DISTANCE_THRESHOLD } from './swipe-state'

/** Makes a hidden item unreachable until its row opens. */
const closed = (item: HTMLElement | null) => {
  if (item) item.inert = true
  return item
}

/** Moves a row through inline styles. Sets no styles and measures nothing until the row first moves. */
export class DomMotion implements RowMotion {
  /** The row can be dismissed, so it fades on its way out. */
  canLeave = false
  private cell: HTMLElement | null = null
  private front: HTMLElement | null = null
  private readonly items: Record<Side, HTMLElement | null> = { left: null, right: null }

  private more: HTMLElement | null = null

  setMore = (node: HTMLElement | null) => {
    this.more = node
  }
  setCell = (node: HTMLElement | null) => {
    this.cell = node
  }
  setFront = (node: HTMLElement | null) => {
    this.front = node
  }
  setLeft = (node: HTMLElement | null) => {
    this.items.left = closed(node)
  }
  setRight = (node: HTMLElement | null) => {
    this.items.right = closed(node)
  }

  get offset() {
    return this.front ? new DOMMatrixReadOnly(getComputedStyle(this.front).transform).m41 : 0
  }
  widthOf(side: Side) {
    return this.items[side]?.offsetWidth ?? 0
  }
  move(offset: number) {
    this.place(offset, 0)
  }
  glide(offset: number) {
    this.place(offset, ANIMATION_TIME)
  }

  collapse() {
    if (!this.cell) return
    this.cell.style.height = `${this.cell.offsetHeight}px`
    void this.cell.offsetHeight // forces a layout, from which the transition starts
    this.cell.style.height = '0'
  }
  expand() {
    const { cell } = this
    if (!cell) return
    cell.style.height = `${cell.scrollHeight}px`
    setTimeout(() => {
      if (cell.style.height !== '0px') cell.style.height = '' // else it was swiped away again meanwhile
    }, ANIMATION_TIME)
  }

  setOpen(isOpen: boolean) {
    for (const item of Object.values(this.items)) {
      if (!item) continue
      const hadFocus = item.contains(document.activeElement)
      item.inert = !isOpen
      if (hadFocus && !isOpen) this.more?.focus({ preventScroll: true })
    }
  }
  enter() {
    const [first] = Object.values(this.items).flatMap(
      (item) => item?.querySelector<HTMLElement>('[tabindex="0"]') ?? [],
    )
    first?.focus({ preventScroll: true })
  }

  private place(offset: number, duration: number) {
    const { cell, front, items } = this
    if (!cell || !front) return
    const beyond = Math.max(Math.abs(offset) - SWIPE_AWAY_ANIMATION_DISTANCE_THRESHOLD, 0)
    const faded = beyond / (SCREEN_WIDTH - SWIPE_AWAY_ANIMATION_DISTANCE_THRESHOLD)
    const time = `${duration}ms ease-in-out`
    Object.assign(front.style, { transition: `transform ${time}`, transform: `translateX(${offset}px)` })
    Object.assign(cell.style, {
      overflow: 'hidden', // not before: clipping so many rows slows down lists in browsers
      transition: `opacity ${time}, height ${ANIMATION_TIME}ms ease-in-out`,
      opacity: this.canLeave ? 1 - faded : 1,
    })
    // Subpixel gaps would let the items show through under the row's edge.
    for (const item of Object.values(items))
      if (item)
        Object.assign(item.style, {
          transition: `opacity 0s ${offset ? 0 : duration}ms`,
          opacity: Number(offset !== 0),
        })
  }
}
