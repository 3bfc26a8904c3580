import { useLayoutEffect, useRef } from 'react'
import { View, type ViewProps } from 'react-native'
import { returnFocus } from './return-focus'
import { shownTitle } from './shown-title'

/** `aria-hidden` alone would leave it in the keyboard's reach. The focus that it had comes back with it. */
export function Reachable({ isReachable, ...view }: ViewProps & { isReachable: boolean }) {
  const box = useRef<View>(null)
  const focused = useRef<Element | null>(null)
  useLayoutEffect(() => {
    const element = box.current as unknown as HTMLElement
    const { activeElement } = document
    element.inert = !isReachable
    if (!isReachable) {
      focused.current = element.contains(activeElement) ? activeElement : null
      return
    }
    const before = focused.current as HTMLElement | null
    focused.current = null
    if (!before) return
    // What was pressed in a sheet may have opened another page.
    const timer = setTimeout(() => returnFocus(before.getClientRects().length ? before : shownTitle(element)))
    return () => clearTimeout(timer)
  }, [isReachable])
  return <View {...view} ref={box} aria-hidden={!isReachable} />
}
