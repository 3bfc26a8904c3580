import { useIsFocused } from '@react-navigation/native'
import { type PropsWithChildren, Suspense, useEffect, useState } from 'react'
import type { CoveredScreens } from './covered-screens.types'

/** Time for the page to notice that it is covered: to stop its video, for example. */
const DELAY = 500

let isOn = false

const forever = new Promise<never>(() => {})

/** React draws nothing below a component that waits, and keeps what is there. */
const Freezable = ({ isFrozen, children }: PropsWithChildren<{ isFrozen: boolean }>) => {
  if (isFrozen) throw forever
  return <>{children}</>
}

const Layout = ({ children }: PropsWithChildren) => {
  const isFocused = useIsFocused()
  const [isFrozen, setIsFrozen] = useState(false)
  useEffect(() => {
    const timer = setTimeout(() => setIsFrozen(isOn && !isFocused), isFocused ? 0 : DELAY)
    return () => clearTimeout(timer)
  }, [isFocused])
  return (
    <Suspense>
      <Freezable isFrozen={isFrozen && !isFocused}>{children}</Freezable>
    </Suspense>
  )
}

export const { setFreezing, freezeCovered }: CoveredScreens = {
  setFreezing(value) {
    isOn = value
  },
  freezeCovered: ({ children }) => <Layout>{children}</Layout>,
}
