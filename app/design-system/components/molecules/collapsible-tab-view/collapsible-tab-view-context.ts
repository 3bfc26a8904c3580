import { createContext } from 'react'
import type { SharedValue } from 'react-native-reanimated'

interface CollapsibleTabViewContextValue {
  /** Scroll offset of the visible tab. */
  currentTabScrollY?: SharedValue<number> | null
  setCurrentTabScrollY: (scrollY: SharedValue<number> | null) => void
}

/** Provided by a screen whose own header follows its tabs' scrolling. */
export const CollapsibleTabViewContext = createContext<CollapsibleTabViewContextValue>({
  currentTabScrollY: null,
  setCurrentTabScrollY: () => {},
})
