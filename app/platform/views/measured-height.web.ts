import { useLayoutEffect, useRef, useState } from 'react'
import { flushSync } from 'react-dom'
import type { View } from 'react-native'
import type { UseMeasuredHeight } from './measured-height.types'

export const useMeasuredHeight: UseMeasuredHeight = () => {
  const ref = useRef<View>(null)
  const [height, setHeight] = useState<number>()
  const measure = () => setHeight((before = 0) => heightOf(ref.current as unknown as HTMLElement, before))
  useLayoutEffect(measure)
  // Changes within the view are reported between layout and paint, and must be rendered before the paint, too.
  useLayoutEffect(() => {
    const observer = new ResizeObserver(() => flushSync(measure))
    observer.observe(ref.current as unknown as HTMLElement)
    return () => observer.disconnect()
  }, [])
  return [height, { ref }]
}

/** On a covered page nothing has a size: it keeps the one that it had. */
const heightOf = (element: HTMLElement, before: number) =>
  element.getClientRects().length ? element.offsetHeight : before
