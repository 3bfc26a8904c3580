import { createContext, type RefObject } from 'react'
import { makeMutable, type SharedValue } from 'react-native-reanimated'

interface StickyTabViewScreenContextValue {
  /** The offset of the list that shows; what stands over the lists moves with it. */
  scroll: RefObject<SharedValue<number>>
  /** How far down the lists begin. */
  flatlistOffset: number
  setFlatlistOffset?: (offset: number) => void
}

/** Provided by the screen that uses `StickyTabViewScreen`, for that and for the lists in its tabs. */
export const StickyTabViewScreenContext = createContext<StickyTabViewScreenContextValue>({
  scroll: { current: makeMutable(0) },
  flatlistOffset: 0,
})
