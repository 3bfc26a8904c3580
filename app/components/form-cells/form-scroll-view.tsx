import { Reachable } from 'app/platform/reachable'
import { createContext, type ReactNode, useCallback, useRef } from 'react'
import { ScrollView, View } from 'react-native'

/** Brings a cell into sight. */
export const ScrollToContext = createContext((_cell: View) => {})

/** Above the cell, so that the one before it shows too. */
const MARGIN = 40

/** Holds the cells of a form. While it is busy nothing can be changed. */
export function FormScrollView({ isBusy, children }: { isBusy: boolean; children: ReactNode }) {
  const scroll = useRef<ScrollView>(null)
  const cells = useRef<View>(null)
  const scrollTo = useCallback((cell: View) => {
    if (cells.current) cell.measureLayout(cells.current, (_x, y) => scroll.current?.scrollTo({ y: y - MARGIN }))
  }, [])

  return (
    <ScrollToContext value={scrollTo}>
      <ScrollView ref={scroll} keyboardShouldPersistTaps="handled">
        <View ref={cells}>
          <Reachable isReachable={!isBusy} pointerEvents={isBusy ? 'none' : 'auto'}>
            {children}
          </Reachable>
        </View>
      </ScrollView>
    </ScrollToContext>
  )
}
