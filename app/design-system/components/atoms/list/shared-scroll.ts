import { use, useEffect } from 'react'
import { type SharedValue, useAnimatedReaction, withTiming } from 'react-native-reanimated'
import { IsOnScreen } from '../pager'

interface Link {
  isOnScreen: boolean
  offset: SharedValue<number>
  /** The exact current offset, because `offset` lags by a frame. Browsers only. */
  getOffset?: () => number | undefined
  scrollTo: (offset: number, animated?: boolean) => void
}

/** The lists that share a scroll value. Several tabs share one, and their common header follows it. */
const links = new WeakMap<SharedValue<number>, Set<Link>>()

const listsThatMove = (scroll: SharedValue<number>) => [...(links.get(scroll) ?? [])]

export const findShownList = (scroll: SharedValue<number>) => listsThatMove(scroll).find((list) => list.isOnScreen)

/** Connects a list to the shared value while the list is visible. */
export const useSharedScroll = (
  scroll: SharedValue<number> | undefined,
  { offset, getOffset, scrollTo }: Omit<Link, 'isOnScreen'>,
) => {
  const isOnScreen = use(IsOnScreen)
  useAnimatedReaction(
    () => offset.value,
    (now, before) => {
      if (scroll && isOnScreen && before !== null && now !== before) scroll.value = now
    },
    [scroll, isOnScreen],
  )

  useEffect(() => {
    if (!scroll) return
    const link = { isOnScreen, offset, getOffset, scrollTo }
    const all = links.get(scroll) ?? new Set()
    links.set(scroll, all.add(link))
    return () => void all.delete(link)
  }, [scroll, isOnScreen])
}

/** Sets the shared value to the scroll position of the tab that became visible. */
export const useScrollOfTab = (scroll: SharedValue<number>, tab: string | number) => {
  useEffect(() => {
    scroll.value = withTiming(findShownList(scroll)?.offset.value ?? 0, { duration: 300 })
  }, [tab])
}

/** Scrolls the lists of the other tabs as far as the header has scrolled away, to avoid a gap below it. */
export const closeGaps = (scroll: SharedValue<number>, headerHeight: number) => {
  const shown = findShownList(scroll)
  const gone = Math.min(shown?.getOffset?.() ?? shown?.offset.value ?? 0, headerHeight)
  for (const { isOnScreen, offset, scrollTo } of listsThatMove(scroll)) {
    if (isOnScreen || offset.value >= gone) continue
    scrollTo(gone)
    // The list itself reports its new offset only in the next frame.
    offset.value = gone
  }
}
