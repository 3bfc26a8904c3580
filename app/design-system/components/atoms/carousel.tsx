import type { ReactNode } from 'react'
import Animated, { type SharedValue, useAnimatedRef, useAnimatedStyle, useScrollOffset } from 'react-native-reanimated'
import { SnapScroll } from './snap-scroll'

interface CarouselProps<Item> {
  data: readonly Item[]
  renderItem: (slide: { item: Item; index: number }) => ReactNode
  itemWidth: number
  /** Opacity of all slides but the current one. */
  inactiveSlideOpacity?: number
}

/** A row of slides; each swipe snaps to the next. */
export function Carousel<Item>({ data, renderItem, itemWidth, inactiveSlideOpacity = 1 }: CarouselProps<Item>) {
  const scrollView = useAnimatedRef<Animated.ScrollView>()
  const offset = useScrollOffset(scrollView)
  return (
    <SnapScroll ref={scrollView} pageWidth={itemWidth}>
      {data.map((item, index) => (
        <Slide key={index} {...{ offset, index, itemWidth, inactiveSlideOpacity }}>
          {renderItem({ item, index })}
        </Slide>
      ))}
    </SnapScroll>
  )
}

interface SlideProps {
  offset: SharedValue<number>
  index: number
  itemWidth: number
  inactiveSlideOpacity: number
  children: ReactNode
}

function Slide({ offset, index, itemWidth, inactiveSlideOpacity, children }: SlideProps) {
  const strength = useAnimatedStyle(() => {
    const away = Math.min(Math.abs(offset.value / itemWidth - index), 1)
    return { opacity: 1 - away * (1 - inactiveSlideOpacity) }
  }, [index, itemWidth, inactiveSlideOpacity])
  return <Animated.View style={strength}>{children}</Animated.View>
}
