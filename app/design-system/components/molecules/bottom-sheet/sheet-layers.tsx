import { BottomSheetModalProvider } from '@gorhom/bottom-sheet'
import { coverPress } from 'app/platform/cover-press'
import { Reachable } from 'app/platform/reachable'
import { observable, runInAction } from 'mobx'
import { observer } from 'mobx-react-lite'
import { type PropsWithChildren, useEffect, useState } from 'react'
import { StyleSheet } from 'react-native'

/** The stack of open sheets, topmost last. Only that one is focusable and readable; the page when none is open. */
const openSheets = observable.array<object>([], { deep: false })

/** Wraps the pages; sheets render above them. */
export const BottomSheetProvider = ({ children }: PropsWithChildren) => (
  <BottomSheetModalProvider>
    <PageLayer>{children}</PageLayer>
  </BottomSheetModalProvider>
)

const PageLayer = observer(({ children }: PropsWithChildren) => (
  <Reachable isReachable={!openSheets.length} style={{ flex: 1 }}>
    {children}
  </Reachable>
))

/** Wraps a sheet and its backdrop while it is open. */
export const SheetLayer = observer(({ children }: PropsWithChildren) => {
  const [layer] = useState({})
  useEffect(() => {
    runInAction(() => openSheets.push(layer))
    coverPress()
    return () => runInAction(() => void openSheets.remove(layer))
  }, [layer])
  const isCovered = openSheets.includes(layer) && openSheets.at(-1) !== layer
  return (
    <Reachable isReachable={!isCovered} style={StyleSheet.absoluteFill} pointerEvents="box-none">
      {children}
    </Reachable>
  )
})
