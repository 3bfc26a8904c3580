/** The longest pause within a double press. */
const DOUBLE_PRESS_MS = 400
/** The longest duration of a press. Later clicks are never blocked: screen readers may click without a press. */
const PRESS_MS = 1000
/** The largest distance within a double press, in pixels: smaller than from one tab to the next. */
const REACH = 25

type Place = Pick<MouseEvent, 'clientX' | 'clientY'>

let lastPress: PointerEvent | undefined
let coveredAt = Number.NEGATIVE_INFINITY
/** Whether the current press is the second of a double press, and whether the first one opened what is there now. */
let isSecond = false
let isRepeated = false
/** Whether something has appeared or gone since the present press began. */
let isOvertaken = false

const isNear = (one: Place, other: Place) =>
  Math.hypot(one.clientX - other.clientX, one.clientY - other.clientY) <= REACH

/** Compares the time of the press, not of its handling: events wait while a page renders. */
const isJustCovered = ({ timeStamp }: Event) => timeStamp - coveredAt < DOUBLE_PRESS_MS

/** Blocks only presses: one that becomes a scroll is left to the browser. */
const drop = (event: MouseEvent) => {
  const isMeant = !isRepeated && !(isOvertaken && event.target !== lastPress?.target)
  if (isMeant || event.timeStamp - coveredAt > PRESS_MS) return
  event.stopImmediatePropagation()
  event.preventDefault() // or it would focus a text field or open a link
}

window.addEventListener(
  'pointerdown',
  (event) => {
    const isClose = event.pointerType !== 'mouse' && !!lastPress && isNear(event, lastPress)
    isSecond = isClose && event.timeStamp - (lastPress?.timeStamp ?? 0) < DOUBLE_PRESS_MS
    isRepeated = isClose && isJustCovered(event)
    isOvertaken = false
    lastPress = event
    drop(event)
  },
  true,
)
window.addEventListener(
  'mousedown',
  (event) => {
    // For mice, the browser itself detects double clicks: quick single clicks count.
    isSecond ||= event.detail > 1
    if (event.detail > 1 && isJustCovered(event)) {
      isRepeated = true
      // Gestures follow the pointer, whose `pointerdown` came before the click count was known.
      if (lastPress) event.target?.dispatchEvent(new PointerEvent('pointercancel', lastPress))
    }
    drop(event)
  },
  true,
)
// Keyboards and screen readers click without a press: `detail` is 0.
window.addEventListener('click', (event) => event.detail && drop(event), true)

/**
 * For a page, sheet or dialog that has just appeared or gone: the second press of a hasty double press must not reach
 * what is there now. Only the place of the last press is covered, so that quick presses elsewhere count.
 */
export function blockSecondPress() {
  coveredAt = performance.now()
  isRepeated = isSecond // on slow devices, the second press may have begun already
  isOvertaken = true // what opens before a press has ended doesn't get its click
}
