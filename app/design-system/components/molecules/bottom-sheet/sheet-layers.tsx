import { BottomSheetModalProvider } from '@gorhom/bottom-sheet'
import { Reachable } from 'app/platform/reachable'
import { observable, runInAction } from 'mobx'
import { observer } from 'mobx-react-lite'
import { type PropsWithChildren, useEffect, useState } from 'react'
import { StyleSheet } from 'react-native'

/** The open sheets, the newest last. Keyboards and screen readers reach only that one, and the page when there is none. */
const openSheets = observable.array<object>([], { deep: false })

/** Around the pages: sheets are drawn over them. */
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

/** Around a sheet and its backdrop, for as long as it is open. */
export const SheetLayer = observer(({ children }: PropsWithChildren) => {
  const [layer] = useState({})
  useEffect(() => {
    runInAction(() => openSheets.push(layer))
    return () => runInAction(() => void openSheets.remove(layer))
  }, [layer])
  const isCovered = openSheets.includes(layer) && openSheets.at(-1) !== layer
  return (
    <Reachable isReachable={!isCovered} style={StyleSheet.absoluteFill} pointerEvents="box-none">
      {children}
    </Reachable>
  )
})
