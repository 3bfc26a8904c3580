import { IS_IOS } from 'app/platform/constants'
import { clamp } from 'app/utils/numbers'
import { useStableCallback } from 'app/utils/use-stable-callback'
import { useTimer } from 'app/utils/use-timer'
import { type ReactNode, useEffect, useState } from 'react'
import { type NativeScrollEvent, type NativeSyntheticEvent, View } from 'react-native'
import type Animated from 'react-native-reanimated'
import { useAnimatedRef } from 'react-native-reanimated'
import { SnapScroll } from '../../atoms/snap-scroll'
import { styles } from './tolva-carousel.styles'
import { TolvaCarouselBar } from './tolva-carousel-bar'

interface TolvaCarouselProps {
  frames?: readonly ReactNode[]
  width: number
  height: number
  onIndexChanged?: (index: number) => void
}

type ScrollEvent = NativeSyntheticEvent<NativeScrollEvent>

const PAUSE_MS = 150

/** A pager for frames of one size, with dots over the bottom edge. */
export function TolvaCarousel({ frames = [], width, height, onIndexChanged }: TolvaCarouselProps) {
  const pager = useAnimatedRef<Animated.ScrollView>()
  const [index, setIndex] = useState(0)
  const [mayScroll, setMayScroll] = useState(true)
  const pause = useTimer()

  const tellIndex = useStableCallback((current: number) => onIndexChanged?.(current))
  useEffect(() => tellIndex(index), [index])

  const follow = ({ nativeEvent }: ScrollEvent) => {
    // Browsers report the end of a scroll late. By then another page may cover this one, which then has no size.
    if (nativeEvent.layoutMeasurement.width) setIndex(Math.round(nativeEvent.contentOffset.x / width))
  }

  /** On iOS a strong swipe would skip frames; limit it to one. */
  const decide = ({ nativeEvent }: ScrollEvent) => {
    if (!nativeEvent.targetContentOffset) return
    const target = Math.round(nativeEvent.targetContentOffset.x / width)
    const next = clamp(target, index - 1, index + 1)
    if (next !== target) pager.current?.scrollTo({ x: next * width })
    setIndex(next)
    setMayScroll(false)
    pause.start(() => setMayScroll(true), PAUSE_MS)
  }

  return (
    <View style={{ width, height }}>
      <SnapScroll
        ref={pager}
        pageWidth={width}
        snapToAlignment="center"
        decelerationRate={0}
        bounces={false}
        overScrollMode="never"
        scrollEnabled={mayScroll}
        {...(IS_IOS ? { onScrollEndDrag: decide } : { onScroll: follow })}
      >
        {frames.map((frame, position) => (
          <View key={position} style={[styles.frame, { width, height }]}>
            {frame}
          </View>
        ))}
      </SnapScroll>
      {frames.length > 1 ? (
        <TolvaCarouselBar scrollViewRef={pager} numFrames={frames.length} carouselWidth={width} />
      ) : null}
    </View>
  )
}
