import { useEffect, useRef } from 'react'

/**
 * First in what opens over a page: whoever uses the keyboard goes on from there, and comes back to where they were when
 * it closes. A text field doesn't get the focus back, since it would bring up a phone's keyboard.
 */
export function FocusStart() {
  const start = useRef<HTMLDivElement>(null)
  useEffect(() => {
    const before = document.activeElement as HTMLElement | null
    const isInside = start.current?.parentElement?.contains(before)
    if (!isInside) start.current?.focus({ preventScroll: true })
    return () => {
      const isLost = document.activeElement === document.body
      if (isLost && !before?.matches('input, textarea')) before?.focus({ preventScroll: true })
    }
  }, [])
  return <div ref={start} tabIndex={-1} style={{ position: 'absolute', outline: 'none' }} />
}
