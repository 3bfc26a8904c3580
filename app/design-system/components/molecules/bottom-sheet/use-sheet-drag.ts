import { useStableCallback } from 'app/utils/use-stable-callback'
import { type RefObject, useEffect } from 'react'
import type { View } from 'react-native'

/** Shorter moves are presses. */
const SLACK = 6
/** A flick counts as if the finger had moved on for this long. */
const FLICK_MS = 150

interface Drag {
  target: Element
  x: number
  y: number
  isMoving: boolean
  /** Pixels per millisecond, measured at `at`. */
  speed: number
  at: number
  moved: number
}

const isScrolled = (target: Element, panel: Element) => {
  for (let node: Element | null = target; node && node !== panel; node = node.parentElement)
    if (node.scrollTop > 0) return true
  return false
}

/**
 * Lets users drag a browser's sheet by its handle or, with a finger, by content that is scrolled to the top. `release`
 * receives the distance downwards, including the momentum of a flick.
 */
export function useSheetDrag(panel: RefObject<View | null>, release: (moved: number) => void) {
  const onRelease = useStableCallback(release)
  useEffect(() => {
    const sheet = panel.current as unknown as HTMLElement
    const handle = sheet.firstElementChild as Element
    let drag: Drag | undefined

    const begin = (target: EventTarget | null, x: number, y: number) => {
      drag = { target: target as Element, x, y, isMoving: false, speed: 0, at: 0, moved: 0 }
    }
    const move = (event: Event, x: number, y: number) => {
      if (!drag) return
      const moved = y - drag.y
      if (!drag.isMoving) {
        if (Math.max(Math.abs(moved), Math.abs(x - drag.x)) < SLACK) return
        const isPull = moved > Math.abs(x - drag.x) && !isScrolled(drag.target, sheet)
        if (!isPull && !handle.contains(drag.target)) {
          drag = undefined
          return
        }
        drag.isMoving = true
      }
      event.preventDefault() // otherwise the browser scrolls, and cancels the touch
      const speed = (moved - drag.moved) / Math.max(1, event.timeStamp - drag.at)
      Object.assign(drag, { speed: drag.at ? speed : 0, at: event.timeStamp, moved })
      Object.assign(sheet.style, { transitionDuration: '0s', translate: `0 ${Math.max(0, moved)}px` })
    }
    const end = ({ timeStamp }: Event) => {
      if (drag?.isMoving) {
        Object.assign(sheet.style, { transitionDuration: '', translate: '' })
        const isFlick = timeStamp - drag.at < FLICK_MS
        onRelease(drag.moved + (isFlick ? drag.speed * FLICK_MS : 0))
      }
      drag = undefined
    }

    const onTouch = ({ target, touches: [finger, other] }: TouchEvent) => {
      if (finger && !other) begin(target, finger.clientX, finger.clientY)
    }
    const onTouchMove = (event: TouchEvent) => {
      const [finger] = event.touches
      if (finger) move(event, finger.clientX, finger.clientY)
    }
    const onMouse = ({ target, clientX, clientY }: MouseEvent) => {
      if (handle.contains(target as Node)) begin(target, clientX, clientY)
    }
    const onMouseMove = (event: MouseEvent) => move(event, event.clientX, event.clientY)

    sheet.addEventListener('touchstart', onTouch, { passive: true })
    sheet.addEventListener('touchmove', onTouchMove, { passive: false })
    for (const name of ['touchend', 'touchcancel'] as const) sheet.addEventListener(name, end)
    sheet.addEventListener('mousedown', onMouse)
    window.addEventListener('mousemove', onMouseMove)
    window.addEventListener('mouseup', end)
    return () => {
      window.removeEventListener('mousemove', onMouseMove)
      window.removeEventListener('mouseup', end)
    }
  }, [panel])
}
