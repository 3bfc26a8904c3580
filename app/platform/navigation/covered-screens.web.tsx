import { useIsFocused } from '@react-navigation/native'
import { type FocusEvent, type PropsWithChildren, useEffect, useRef, useState } from 'react'
import { UIManager } from 'react-native'
import { returnFocus } from '../accessibility/return-focus.web'
import type { CoveredScreens } from './covered-screens.types'
import { Frozen } from './frozen.web'

/** A delay in which the page can react to being covered, as by pausing its video. */
const DELAY = 500

let isOn = false

/** A covered page has no size. Reporting that would make its lists lose their place. */
const { measure } = UIManager
UIManager.measure = (node, onMeasured) =>
  measure(node, (...place) => {
    const [, , width, height] = place
    if (width || height || (node as unknown as HTMLElement).getClientRects().length) onMeasured(...place)
  })

const style = { display: 'contents' }

/** Restores the focus when the page shows again, or else focuses its title. */
const Layout = ({ children }: PropsWithChildren) => {
  const isFocused = useIsFocused()
  const [isFrozen, setIsFrozen] = useState(false)
  useEffect(() => {
    const timer = setTimeout(() => setIsFrozen(isOn && !isFocused), isFocused ? 0 : DELAY)
    return () => clearTimeout(timer)
  }, [isFocused])
  const page = useRef<HTMLDivElement>(null)
  const focused = useRef<HTMLElement>(null)
  const wasCovered = useRef(false)
  const onFocus = ({ target }: FocusEvent<HTMLElement>) => {
    focused.current = target
  }
  useEffect(() => {
    if (!isFocused) wasCovered.current = true
    else if (page.current && wasCovered.current) returnFocus(focused.current ?? page.current, page.current)
  }, [isFocused])
  return (
    <div {...{ onFocus, style }} ref={page}>
      <Frozen when={isFrozen && !isFocused}>{children}</Frozen>
    </div>
  )
}

export const { setFreezing, freezeCovered }: CoveredScreens = {
  setFreezing(value) {
    isOn = value
  },
  freezeCovered: ({ children }) => <Layout>{children}</Layout>,
}
