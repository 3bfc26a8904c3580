/** The longest pause within a double press. */
const DOUBLE_PRESS_MS = 400
/** The longest time until that press has ended: a screen reader may click without starting a press. */
const PRESS_MS = 1000
/** The farthest that its second press lands from the first: less than from one tab to the next. */
const REACH = 25

type Place = Pick<MouseEvent, 'clientX' | 'clientY'>

let lastPress: PointerEvent | undefined
let coveredAt = Number.NEGATIVE_INFINITY
/** Whether the present press is the second one of a double press, and whether its first one opened what is there now. */
let isSecond = false
let isRepeated = false
/** Whether something has appeared or gone since the present press began. */
let isOvertaken = false

const isNear = (one: Place, other: Place) =>
  Math.hypot(one.clientX - other.clientX, one.clientY - other.clientY) <= REACH

/** By the time of the press itself: while a page is rendered, its event waits. */
const isJustCovered = ({ timeStamp }: Event) => timeStamp - coveredAt < DOUBLE_PRESS_MS

/** Only presses are kept away: what starts as one may become a scroll, and that is left to the browser. */
const drop = (event: MouseEvent) => {
  const isMeant = !isRepeated && !(isOvertaken && event.target !== lastPress?.target)
  if (isMeant || event.timeStamp - coveredAt > PRESS_MS) return
  event.stopImmediatePropagation()
  event.preventDefault() // else a text field would take the focus, a link open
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
    // Of a mouse the browser itself tells a double press: quick single ones count.
    isSecond ||= event.detail > 1
    if (event.detail > 1 && isJustCovered(event)) {
      isRepeated = true
      // Gestures follow the pointer, which went down before the press was counted.
      if (lastPress) event.target?.dispatchEvent(new PointerEvent('pointercancel', lastPress))
    }
    drop(event)
  },
  true,
)
// Keyboards and screen readers click without a press, which leaves the count of presses at 0.
window.addEventListener('click', (event) => event.detail && drop(event), true)

/**
 * For a page, sheet or dialog that has just appeared or gone: the second press of a hasty double press must not reach
 * what is there now. Only the place of the last press is covered, so that quick presses elsewhere count.
 */
export function coverPress() {
  coveredAt = performance.now()
  isRepeated = isSecond // on a slow device it may have begun already
  isOvertaken = true // what opens before a press has ended doesn't get its click
}
