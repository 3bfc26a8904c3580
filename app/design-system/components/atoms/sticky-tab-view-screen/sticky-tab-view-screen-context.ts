import { createContext, type RefObject, use, useMemo, useRef, useState } from 'react'
import { makeMutable, type SharedValue, useSharedValue } from 'react-native-reanimated'

interface StickyTabViewScreenContextValue {
  /** Scroll offset of the visible list; the header follows it. */
  scroll: RefObject<SharedValue<number>>
  /** Height of the header above the lists' content. */
  flatlistOffset: number
  setFlatlistOffset?: (offset: number) => void
  /** Minimum height of the lists' content, so that the header can be scrolled away over short lists too. */
  minContentHeight?: number
  /** Height of what stays above the lists when the header has scrolled away. */
  tabsHeight?: number
}

/** Provided by the screen that uses `StickyTabViewScreen`, for it and the lists in its tabs. */
export const StickyTabViewScreenContext = createContext<StickyTabViewScreenContextValue>({
  scroll: { current: makeMutable(0) },
  flatlistOffset: 0,
})

/** The provider's value. `scroll` can also animate other parts of the page. */
export function useStickyTabs() {
  const scroll = useRef(useSharedValue(0))
  const [flatlistOffset, setFlatlistOffset] = useState(0)
  return useMemo(() => ({ scroll, flatlistOffset, setFlatlistOffset }), [flatlistOffset])
}

/** Layout for any scrolling content in a tab. */
export const useContentUnderTabs = () => {
  const { flatlistOffset, minContentHeight } = use(StickyTabViewScreenContext)
  return { paddingTop: flatlistOffset, minHeight: minContentHeight }
}

/** Style for an empty list: centres its text in the area that is visible below the header. */
export const useEmptyUnderTabs = () => {
  const { flatlistOffset, minContentHeight, tabsHeight = 0 } = use(StickyTabViewScreenContext)
  return minContentHeight ? { paddingBottom: flatlistOffset - tabsHeight } : null
}
