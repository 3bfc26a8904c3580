import { createContext, type RefObject, use } from 'react'
import { makeMutable, type SharedValue } from 'react-native-reanimated'

interface StickyTabViewScreenContextValue {
  /** The offset of the list that shows; what stands over the lists moves with it. */
  scroll: RefObject<SharedValue<number>>
  /** How far down the lists begin. */
  flatlistOffset: number
  setFlatlistOffset?: (offset: number) => void
  /** Of the lists' contents, so that short ones too can be scrolled until the header has gone. */
  minContentHeight?: number
}

/** Provided by the screen that uses `StickyTabViewScreen`, for that and for the lists in its tabs. */
export const StickyTabViewScreenContext = createContext<StickyTabViewScreenContextValue>({
  scroll: { current: makeMutable(0) },
  flatlistOffset: 0,
})

/** For the content of whatever scrolls in a tab. */
export const useContentUnderTabs = () => {
  const { flatlistOffset, minContentHeight } = use(StickyTabViewScreenContext)
  return { paddingTop: flatlistOffset, minHeight: minContentHeight }
}
