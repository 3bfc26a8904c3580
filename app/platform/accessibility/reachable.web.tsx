import { useLayoutEffect, useRef } from 'react'
import { View, type ViewProps } from 'react-native'
import { returnFocus } from './return-focus.web'

/** `aria-hidden` alone would leave it in the keyboard's reach. The focus that it had comes back with it. */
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
    // What was pressed in a sheet may open a page, or another sheet: then the place is kept for its end.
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
