import { use, useEffect } from 'react'
import { type SharedValue, useAnimatedReaction, withTiming } from 'react-native-reanimated'
import { IsOnScreen } from '../pager'

interface Link {
  isOnScreen: boolean
  offset: SharedValue<number>
  scrollTo: (offset: number, animated?: boolean) => void
}

/** The lists that move a shared value. Several tabs have one in common, and what lies over them moves with it. */
const links = new WeakMap<SharedValue<number>, Set<Link>>()

const listsThatMove = (scroll: SharedValue<number>) => [...(links.get(scroll) ?? [])]

export const findShownList = (scroll: SharedValue<number>) => listsThatMove(scroll).find((list) => list.isOnScreen)

/** Lets a list move the shared value while it shows. */
export const useSharedScroll = (
  scroll: SharedValue<number> | undefined,
  { offset, scrollTo }: Omit<Link, 'isOnScreen'>,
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
    const link = { isOnScreen, offset, scrollTo }
    const all = links.get(scroll) ?? new Set()
    links.set(scroll, all.add(link))
    return () => void all.delete(link)
  }, [scroll, isOnScreen])
}

/** Takes the shared value to where the list of the tab stands that has just come to show. */
export const useScrollOfTab = (scroll: SharedValue<number>, tab: string | number) => {
  useEffect(() => {
    scroll.value = withTiming(findShownList(scroll)?.offset.value ?? 0, { duration: 300 })
  }, [tab])
}

/** Scrolls the lists of the other tabs as far as a header of that height has gone, or a gap would open under it. */
export const closeGaps = (scroll: SharedValue<number>, headerHeight: number) => {
  const gone = Math.min(findShownList(scroll)?.offset.value ?? 0, headerHeight)
  for (const { isOnScreen, offset, scrollTo } of listsThatMove(scroll)) {
    if (isOnScreen || offset.value >= gone) continue
    scrollTo(gone)
    // The list itself tells it only in the next frame.
    offset.value = gone
  }
}
