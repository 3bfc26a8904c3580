import { type PropsWithChildren, use } from 'react'
import type { ScrollViewProps } from 'react-native'
import Animated, { useAnimatedRef, useScrollOffset } from 'react-native-reanimated'
import { useSharedScroll } from '../../atoms/list'
import { StickyTabViewScreenContext, useContentUnderTabs } from '../../atoms/sticky-tab-view-screen'

/** Scroll view for tab content that isn't a list; the header scrolls with it. */
export function TabScrollView({ contentContainerStyle, children, ...props }: PropsWithChildren<ScrollViewProps>) {
  const { scroll } = use(StickyTabViewScreenContext)
  const scrollView = useAnimatedRef<Animated.ScrollView>()
  const offset = useScrollOffset(scrollView)
  useSharedScroll(scroll.current, {
    offset,
    getOffset: () => (scrollView.current?.getScrollableNode() as Partial<HTMLElement> | undefined)?.scrollTop,
    scrollTo: (y, animated = false) => scrollView.current?.scrollTo({ y, animated }),
  })

  return (
    <Animated.ScrollView
      scrollEventThrottle={16}
      {...props}
      ref={scrollView}
      contentContainerStyle={[useContentUnderTabs(), contentContainerStyle]}
    >
      {children}
    </Animated.ScrollView>
  )
}
