import { HOLD_TIME, SLACK } from './swipe-state'

interface Swipe {
  /** If given, the tapped element doesn't receive the click. */
  onTap?: () => void
  /** Called on a long press, after which no drag can start. */
  onHold?: () => void
  onStart: () => void
  onMove: (distance: number) => void
  /** In pixels a second. */
  onEnd: (velocity: number) => void
}

/** Milliseconds over which speed is measured: a finger that rests this long before its release doesn't flick. */
const SPEED_TIME = 60

/** Suppresses the click of a press that has moved the row: it would hit what is under the finger now. */
function swallowClick() {
  const swallow = (event: Event) => event.stopPropagation()
  window.addEventListener('click', swallow, { capture: true, once: true })
  setTimeout(() => window.removeEventListener('click', swallow, true), 100)
}

/** Follows one finger or mouse press, and tells a tap, a long press and a horizontal drag apart. */
export function followSwipe({ pointerId, clientX: startX, clientY: startY }: PointerEvent, swipe: Swipe) {
  const end = new AbortController()
  const on = (name: 'pointermove' | 'pointerup' | 'pointercancel', act: (event: PointerEvent) => void) =>
    window.addEventListener(name, (event) => event.pointerId === pointerId && act(event), { signal: end.signal })
  const { onHold } = swipe
  const hold = onHold
    ? setTimeout(() => {
        end.abort()
        onHold()
        window.addEventListener('pointerup', swallowClick, { once: true })
      }, HOLD_TIME)
    : undefined
  end.signal.addEventListener('abort', () => clearTimeout(hold))

  let dragStart: number | undefined
  let recent: { x: number; at: number }[] = []
  const speedAt = (now: number) => {
    recent = recent.filter(({ at }) => now - at < SPEED_TIME)
    const [first, last] = [recent[0], recent.at(-1)]
    return first && last && last.at > first.at ? ((last.x - first.x) / (last.at - first.at)) * 1000 : 0
  }

  on('pointermove', ({ clientX: x, clientY: y, timeStamp: at }) => {
    if (dragStart === undefined) {
      if (Math.abs(y - startY) > SLACK) return end.abort()
      if (Math.abs(x - startX) <= SLACK) return
      clearTimeout(hold)
      dragStart = startX + Math.sign(x - startX) * SLACK
      swipe.onStart()
    }
    recent.push({ x, at })
    swipe.onMove(x - dragStart)
  })
  const release = ({ type, timeStamp }: PointerEvent) => {
    end.abort()
    if (dragStart !== undefined) swipe.onEnd(speedAt(timeStamp))
    else if (type === 'pointerup' && swipe.onTap) {
      swipe.onTap()
      swallowClick()
    }
  }
  on('pointerup', release)
  on('pointercancel', release)
}
