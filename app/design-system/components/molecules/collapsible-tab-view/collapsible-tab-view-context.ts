import { createContext } from 'react'
import type { SharedValue } from 'react-native-reanimated'

interface CollapsibleTabViewContextValue {
  /** How far the content of the tab that shows is scrolled. */
  currentTabScrollY?: SharedValue<number> | null
  setCurrentTabScrollY: (scrollY: SharedValue<number> | null) => void
}

/** Provided by a screen whose own header follows the scrolling of its tabs. */
export const CollapsibleTabViewContext = createContext<CollapsibleTabViewContextValue>({
  currentTabScrollY: null,
  setCurrentTabScrollY: () => {},
})
