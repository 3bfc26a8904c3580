import { HOLD_TIME, SLACK } from './swipe-state'

interface Swipe {
  /** Takes the press away from what is tapped. */
  onTap?: () => void
  /** Without it a drag may start as late as it likes. */
  onHold?: () => void
  onStart: () => void
  onMove: (distance: number) => void
  /** In pixels a second. */
  onEnd: (velocity: number) => void
}

/** Speed is measured over this time; who rests as long before letting go doesn't flick. */
const SPEED_TIME = 60

/** A press that has opened the row is no press on what lies below the finger now. */
function swallowClick() {
  const swallow = (event: Event) => event.stopPropagation()
  window.addEventListener('click', swallow, { capture: true, once: true })
  setTimeout(() => window.removeEventListener('click', swallow, true), 100)
}

/** Follows one finger or mouse button from its press on: it taps, holds, or drags sideways. */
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
