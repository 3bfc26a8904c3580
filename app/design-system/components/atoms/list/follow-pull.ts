interface Pull {
  onPull: (distance: number) => void
  onRelease: (distance: number) => void
}

type Pointer = TouchEvent | MouseEvent

/** A mouse that moved this far is dragging, not clicking. */
const PRESS = 8

const heightOf = (event: Pointer) => ('touches' in event ? event.touches[0]?.clientY : event.clientY) ?? 0

/** Reports a pull-down at the top of a scrolling element, by touch or mouse. Returns the unsubscribe function. */
export const followPull = (node: HTMLElement, { onPull, onRelease }: Pull) => {
  const end = new AbortController()
  const on = (names: string[], act: (event: Pointer) => void, options?: AddEventListenerOptions) => {
    for (const name of names) {
      node.addEventListener(name, act as EventListener, { passive: true, ...options, signal: end.signal })
    }
  }
  // Prevents the browser's own pull-to-refresh.
  node.style.overscrollBehaviorY = 'contain'

  let start: number | undefined
  let distance = 0
  on(['touchstart', 'mousedown'], (event) => {
    start = node.scrollTop <= 0 ? heightOf(event) : undefined
    distance = 0
  })
  on(['touchmove', 'mousemove'], (event) => {
    if (start === undefined) return
    distance = heightOf(event) - start
    node.style.userSelect = distance > PRESS ? 'none' : ''
    onPull(Math.max(distance, 0))
  })
  on(['touchend', 'touchcancel', 'mouseup', 'mouseleave'], () => {
    if (start !== undefined) onRelease(distance)
    start = undefined
    node.style.userSelect = ''
  })
  // Browsers would start to drag a picture under the mouse, and not report its release.
  on(['dragstart'], (event) => start !== undefined && event.preventDefault(), { passive: false })
  on(['click'], (event) => distance > PRESS && event.stopPropagation(), { capture: true })
  return () => end.abort()
}
