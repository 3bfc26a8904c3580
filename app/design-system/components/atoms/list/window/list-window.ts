import { noteScroll } from 'app/utils/scrolling'
import type { ListHandle } from '../list.types'
import type { Screenful } from '../use-rows-in-view'
import { covers, findRow, RowHeights, type RowId, RowPlaces, type RowRange, stepTowards } from './row-places'

/** Screens of rows to keep rendered beyond the visible ones: ahead in the scroll direction, and behind. */
const AHEAD = 2.5
const BEHIND = 0.75
/** Renders more rows only when fewer screens than this are left ahead: each time costs a frame, even for one row. */
const LOW = 1.5
/** Pixels of rows added per render. */
const STEP = 700

/** Whether to render synchronously, or as a transition that may wait. */
type Urgency = 'now' | 'soon'

export interface ListWindowOptions {
  keepsPlace: boolean
  /** Distance from the end at which `onNearEnd` is called, in screen heights. */
  endThreshold: number
  onNearEnd: () => void
  onCommit: () => void
  onScroll: (scroller: HTMLElement) => void
  onContentSizeChange?: (width: number, height: number) => void
}

/**
 * Decides which rows of a list are rendered, and keeps the visible ones in place when others change above them. Sizes
 * come from one observer, so that scrolling forces an early layout only when rows are missing on the screen.
 */
export class ListWindow {
  options?: ListWindowOptions
  render?: (range: RowRange, urgency: Urgency) => void
  readonly heights = new RowHeights()
  places = new RowPlaces([], this.heights)
  private range: RowRange = { first: 0, end: 0 }
  offset = 0
  private height = 0
  /** Where the first row starts, below the header. */
  private start = 0
  private scroller?: HTMLElement
  private isDown = true
  private isRendering = false
  private isFilling = false
  private hasToldEnd = false
  /** Enough rows have rendered to tell how near the end is. */
  private isSettled = false
  private isHidden = false
  private readonly rows = new Map<Element, RowId>()
  private readonly others = new Map<Element, () => void>()
  private readonly sizes = new ResizeObserver((entries) => this.resize(entries))

  attach = (scroller: HTMLElement) => {
    this.scroller = scroller
    const scroll = () => this.scroll()
    scroller.addEventListener('scroll', scroll, { passive: true })
    const measure = () => {
      this.height = scroller.clientHeight
    }
    measure()
    if (this.offset) this.place() // attached again
    const stop = this.watch(scroller, measure)
    return () => {
      stop()
      scroller.removeEventListener('scroll', scroll)
    }
  }

  attachRows = (rows: HTMLElement | null) => {
    if (!rows) return
    const content = rows.parentElement ?? rows
    const measure = () => {
      this.start = rows.offsetTop
      this.options?.onContentSizeChange?.(content.offsetWidth, content.offsetHeight)
    }
    measure()
    return this.watch(content, measure)
  }

  attachRow(row: HTMLElement | null, id: RowId) {
    if (!row) return
    this.rows.set(row, id)
    this.sizes.observe(row)
    return () => {
      this.rows.delete(row)
      this.sizes.unobserve(row)
    }
  }

  private watch(node: Element, onResize: () => void) {
    this.others.set(node, onResize)
    this.sizes.observe(node)
    return () => {
      this.others.delete(node)
      this.sizes.unobserve(node)
    }
  }

  /** Called after a render with another range or other rows. */
  commit(range: RowRange, places: RowPlaces) {
    const before = this.places
    this.range = range
    this.places = places
    this.isRendering = false
    if (places.rows !== before.rows) {
      this.hasToldEnd = false
      const anchor = this.anchorIn(before)
      const index = findRow(places.rows, before.rows[anchor], anchor)
      if (index > anchor) this.measure() // new rows above: later, their exact heights would move this one
      if (this.options?.keepsPlace && index >= 0) this.shift(places.topOf(index) - before.topOf(anchor))
      // The browser has reduced the offset if the list became too short for it.
      if (this.offset + this.height > this.start + places.total && !this.isHidden)
        this.offset = this.scroller?.scrollTop ?? 0
    }
    this.follow('now')
  }

  private scroll() {
    const { scroller } = this
    if (!scroller?.clientHeight) return
    noteScroll()
    this.readOffset(scroller)
    this.follow('now')
    this.options?.onScroll(scroller)
  }

  /** The row that stays in place: the first with over a pixel in view, as scrolling lands on whole pixels. */
  private anchorIn(places: RowPlaces) {
    return places.indexAt(this.offset - this.start + 1)
  }

  private readOffset({ scrollTop }: HTMLElement) {
    if (scrollTop !== this.offset) this.isDown = scrollTop > this.offset
    this.offset = scrollTop
  }

  /** At the top new rows appear in view; further down the visible ones stay in place. */
  private shift(distance: number) {
    if (this.offset <= 0 || Math.abs(distance) < 0.1) return
    this.offset += distance
    this.place()
  }

  /** Scrolls to `offset`, then reads it back, because the browser may limit it. */
  private place() {
    if (!this.scroller || this.isHidden) return
    if (this.scroller.scrollTop !== this.offset) this.scroller.scrollTop = this.offset
    this.offset = this.scroller.scrollTop
  }

  private resize(entries: ResizeObserverEntry[]) {
    // On a covered page, nothing has a size or can be scrolled.
    const wasHidden = this.isHidden
    this.isHidden = !this.scroller?.getClientRects().length
    if (this.isHidden) return
    if (wasHidden) this.place()
    const anchor = this.anchorIn(this.places)
    const before = this.start + this.places.topOf(anchor)
    for (const { target, borderBoxSize } of entries) {
      const row = this.rows.get(target)
      if (!row) this.others.get(target)?.()
      else this.heights.set(row, borderBoxSize[0]?.blockSize ?? 0)
    }
    this.guessAnew()
    if (this.offset > this.start) this.shift(this.start + this.places.topOf(anchor) - before)
    this.follow('soon')
  }

  /** Measures new rows before the browser reports their sizes. */
  private measure() {
    if (this.isHidden) return
    for (const [node, row] of this.rows) {
      if (!this.heights.has(row)) this.heights.set(row, node.getBoundingClientRect().height)
    }
    this.guessAnew()
  }

  /** Updates the estimated heights, unless that would move the rendered rows. */
  private guessAnew() {
    if (this.places.areKnownBefore(this.range.first)) this.heights.guessAnew()
  }

  private isCovered() {
    return covers(this.range, this.visible)
  }

  private get visible() {
    const top = this.offset - this.start
    return this.places.between(top, top + this.height)
  }

  private follow(urgency: Urgency) {
    const { options, places, height } = this
    if (!options || !height) return
    if (!this.isCovered()) this.measure()
    if (!this.isCovered()) this.render?.(this.visible, urgency)
    else if (!this.isRendering) {
      const top = this.offset - this.start
      const within = (ahead: number) => {
        const [above, below] = this.isDown ? [BEHIND, ahead] : [ahead, BEHIND]
        return places.between(top - above * height, top + (1 + below) * height)
      }
      const isEnough = !this.isFilling && covers(this.range, within(LOW))
      const next = isEnough ? this.range : stepTowards(this.range, within(AHEAD), places, this.isDown, STEP)
      this.isFilling = next !== this.range
      if (this.isFilling) {
        this.isRendering = true
        this.render?.(next, 'soon')
      } else if (places.rows.length) this.isSettled = true
    }
    const rest = this.start + places.total - this.offset - height
    const isNearEnd = rest <= options.endThreshold * height
    if (this.isSettled) {
      if (isNearEnd && !this.hasToldEnd) options.onNearEnd()
      this.hasToldEnd = isNearEnd
    }
    options.onCommit()
  }

  look = (): Screenful | undefined => {
    if (!this.height) return
    const top = this.offset - this.start
    const { first, end } = this.visible
    const placeOf = (index: number) => {
      const y = this.places.topOf(index)
      return { y, height: this.places.topOf(index + 1) - y }
    }
    return { top, bottom: top + this.height, first, last: end - 1, placeOf }
  }

  scrollTo = (offset: number, animated = false) => {
    const { scroller } = this
    scroller?.scrollTo({ top: offset, behavior: animated ? 'smooth' : 'instant' })
    // The scroll event comes later: until then, measuring rows would restore the old offset.
    if (scroller && !animated) this.readOffset(scroller)
  }

  scrollToIndex: ListHandle['scrollToIndex'] = async ({ index, viewPosition = 0, viewOffset = 0, animated }) => {
    await Promise.resolve() // may be called while React renders
    const find = () => {
      const top = this.places.topOf(index)
      const free = this.height - (this.places.topOf(index + 1) - top)
      return this.start + top - viewPosition * free - viewOffset
    }
    const isFar = Math.abs(find() - this.offset) > this.height * (1 + AHEAD)
    // Heights of rows that were never rendered are estimates: the exact position is known only on arrival.
    if (isFar || !animated) {
      for (let tries = 0; tries < 4; tries++) {
        this.scrollTo(find() - (isFar && animated ? this.height : 0))
        this.scroll()
        this.measure()
      }
    }
    if (animated) {
      const { scroller } = this
      const isThere = () => {
        const end = scroller ? scroller.scrollHeight - this.height : 0
        return Math.abs(Math.max(Math.min(find(), end), 0) - this.offset) <= 1
      }
      if (isThere()) return
      this.scrollTo(find(), true)
      await this.rest()
      // Rows that were rendered on the way may still change their height.
      for (let tries = 0; tries < 3; tries++) {
        if (!isThere()) this.scrollTo(find())
        await new Promise(requestAnimationFrame)
      }
    }
  }

  /** Resolves when a smooth scroll has ended. Ignores the late `scrollend` of a jump to its starting position. */
  private rest = () =>
    new Promise<void>((resolve) => {
      const { scroller } = this
      const start = scroller?.scrollTop
      const end = new AbortController()
      const finish = () => {
        end.abort()
        resolve()
      }
      scroller?.addEventListener('scrollend', () => scroller.scrollTop !== start && finish(), { signal: end.signal })
      setTimeout(finish, 1000)
    })
}
