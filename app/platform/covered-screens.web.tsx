import { useIsFocused } from '@react-navigation/native'
import { type PropsWithChildren, useEffect, useState } from 'react'
import type { CoveredScreens } from './covered-screens.types'
import { Frozen } from './frozen'

/** A delay in which the page can react to being covered, as by pausing its video. */
const DELAY = 500

let isOn = false

const Layout = ({ children }: PropsWithChildren) => {
  const isFocused = useIsFocused()
  const [isFrozen, setIsFrozen] = useState(false)
  useEffect(() => {
    const timer = setTimeout(() => setIsFrozen(isOn && !isFocused), isFocused ? 0 : DELAY)
    return () => clearTimeout(timer)
  }, [isFocused])
  return <Frozen when={isFrozen && !isFocused}>{children}</Frozen>
}

export const { setFreezing, freezeCovered }: CoveredScreens = {
  setFreezing(value) {
    isOn = value
  },
  freezeCovered: ({ children }) => <Layout>{children}</Layout>,
}
