import { useLayoutEffect, useRef } from 'react'
import { View, type ViewProps } from 'react-native'
import { returnFocus } from './return-focus.web'

/** Uses `inert`: `aria-hidden` alone would leave the content focusable by keyboard. Restores the focus afterwards. */
export function Reachable({ isReachable, ...view }: ViewProps & { isReachable: boolean }) {
  const box = useRef<View>(null)
  const focused = useRef<Element | null>(null)
  useLayoutEffect(() => {
    const element = box.current as unknown as HTMLElement
    const { activeElement } = document
    element.inert = !isReachable
    if (!isReachable) {
      if (element.contains(activeElement)) focused.current = activeElement
      return
    }
    // A press in a sheet may open a page or another sheet: the focused element is then kept until that one closes.
    let timer = setTimeout(() => {
      returnFocus(focused.current, element)
      timer = setTimeout(() => {
        focused.current = null
      })
    })
    return () => clearTimeout(timer)
  }, [isReachable])
  return <View {...view} ref={box} aria-hidden={!isReachable} />
}
