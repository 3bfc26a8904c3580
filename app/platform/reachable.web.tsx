import { useLayoutEffect, useRef } from 'react'
import { View, type ViewProps } from 'react-native'

/** A text field would bring up the keyboard of a phone. */
const canTakeFocus = (element: HTMLElement) =>
  !(element.matches('input, textarea') && matchMedia('(pointer: coarse)').matches)

const restoreFocus = (element: HTMLElement) => {
  const { activeElement } = document
  const isLost = activeElement === document.body || activeElement?.closest('[inert]')
  if (isLost && canTakeFocus(element)) element.focus({ preventScroll: true })
}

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
    if (before) setTimeout(() => restoreFocus(before)) // what covered it may still be about to go
  }, [isReachable])
  return <View {...view} ref={box} aria-hidden={!isReachable} />
}
