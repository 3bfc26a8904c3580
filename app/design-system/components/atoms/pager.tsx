import { Reachable } from 'app/platform/accessibility/reachable'
import { IS_WEB, SCREEN_WIDTH } from 'app/platform/constants'
import { useStableCallback } from 'app/utils/use-stable-callback'
import { useTimer } from 'app/utils/use-timer'
import { createContext, type ReactElement, useEffect, useRef, useState } from 'react'
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  type ScrollViewProps,
  StyleSheet,
} from 'react-native'
import { ErrorBoundary } from './error-boundary'

type PagerProps = Omit<ScrollViewProps, 'children'> & {
  /** Identified by their React keys. */
  pages: ReactElement[]
  index: number
  /** Called when the user has changed the page. */
  onIndexChange?: (index: number) => void
  swipeEnabled?: boolean
}

/** Whether the component's page is the visible one. */
export const IsOnScreen = createContext(true)

/** Swipeable pages. All of them stay mounted. */
export function Pager({ pages, index, onIndexChange, swipeEnabled = true, ...props }: PagerProps) {
  const scroller = useRef<ScrollView>(null)
  const [width, setWidth] = useState(SCREEN_WIDTH)
  const shownWidth = useRef(0)
  /** The target of a programmatic scroll; pages passed on the way aren't reported. */
  const heading = useRef<number>(undefined)
  const pause = useTimer()
  /**
   * Off in browsers if swiping is disabled, because Safari may snap back during a programmatic scroll. Always on for
   * phones: otherwise Android would scroll to any field that gets the focus.
   */
  const snaps = swipeEnabled || !IS_WEB

  useEffect(() => {
    if (!shownWidth.current) return
    heading.current = index
    scroller.current?.scrollTo({ x: index * width, animated: shownWidth.current === width })
    shownWidth.current = width
  }, [index, width])

  /** Completes a programmatic scroll that a field has interrupted by taking the focus. */
  const arrive = useStableCallback(() => scroller.current?.scrollTo({ x: index * width, animated: false }))

  const follow = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    // Browsers report the end of a scroll late. By then another page may cover this one, which then has no size.
    if (!nativeEvent.layoutMeasurement.width) return
    if (!snaps) pause.start(arrive, 50)
    const place = nativeEvent.contentOffset.x / width
    const page = Math.round(place)
    if (Math.abs(place - page) > 0.01 || (heading.current !== undefined && heading.current !== page)) return
    heading.current = undefined
    if (page !== index) onIndexChange?.(page)
  }

  return (
    <ScrollView
      ref={scroller}
      horizontal
      pagingEnabled={snaps}
      scrollEnabled={swipeEnabled}
      showsHorizontalScrollIndicator={false}
      scrollEventThrottle={16}
      keyboardShouldPersistTaps="handled"
      onScroll={follow}
      onTouchStart={() => {
        heading.current = undefined
      }}
      contentContainerStyle={styles.asHighAsItself}
      {...props}
      onLayout={({ nativeEvent }) => {
        const measured = nativeEvent.layout.width
        if (!measured) return
        if (!shownWidth.current) scroller.current?.scrollTo({ x: index * measured, animated: false })
        shownWidth.current ||= measured
        setWidth(measured)
      }}
    >
      {pages.map((page, place) => (
        <Reachable key={page.key} isReachable={place === index} style={[styles.asHighAsItself, { width }]}>
          <IsOnScreen value={place === index}>
            <ErrorBoundary>{page}</ErrorBoundary>
          </IsOnScreen>
        </Reachable>
      ))}
    </ScrollView>
  )
}

// Else a page is as tall as its list, which then can't scroll.
const styles = StyleSheet.create({ asHighAsItself: { height: '100%' } })
