import { Reachable } from 'app/platform/accessibility/reachable'
import { createContext, type ReactNode, useCallback, useRef } from 'react'
import { ScrollView, View } from 'react-native'

/** Scrolls a cell into view. */
export const ScrollToContext = createContext((_cell: View) => {})

/** Margin above the cell, so that the one before it shows too. */
const MARGIN = 40

/** The scroll view of a form. Its fields are disabled while the form saves. */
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
