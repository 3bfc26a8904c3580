import { View } from 'react-native'
import Animated, { type AnimatedRef, useAnimatedStyle, useScrollOffset } from 'react-native-reanimated'
import {
  CAROUSEL_BAR_HORIZONTAL_PADDING,
  CAROUSEL_DOT_MAX_SIZE,
  CAROUSEL_DOT_SIZE_DIFFERENCE,
  CAROUSEL_DOT_SIZE_STEPS,
  CAROUSEL_DOT_SPACING,
  DOT_SIZE,
  styles,
} from './tolva-carousel.styles'

interface FollowsPager {
  scrollViewRef: AnimatedRef<Animated.ScrollView>
  carouselWidth: number
}

/** One dot for each frame, larger near the current one. */
export const TolvaCarouselBar = ({ numFrames = 0, ...pager }: FollowsPager & { numFrames?: number }) =>
  numFrames > 0 ? (
    <View style={styles.layer}>
      <View
        style={[styles.bar, { width: 2 * CAROUSEL_BAR_HORIZONTAL_PADDING + CAROUSEL_DOT_SPACING * (numFrames - 1) }]}
      >
        {Array.from({ length: numFrames }, (_, index) => (
          <TolvaCarouselDot key={index} index={index} {...pager} />
        ))}
      </View>
    </View>
  ) : null

export function TolvaCarouselDot({ scrollViewRef, carouselWidth, index }: FollowsPager & { index: number }) {
  const offset = useScrollOffset(scrollViewRef)
  const size = useAnimatedStyle(() => {
    const framesAway = Math.min(Math.abs(offset.value / carouselWidth - index), CAROUSEL_DOT_SIZE_STEPS)
    const side = CAROUSEL_DOT_MAX_SIZE - (CAROUSEL_DOT_SIZE_DIFFERENCE * framesAway) / CAROUSEL_DOT_SIZE_STEPS
    return { transform: [{ scale: side / DOT_SIZE }] }
  }, [carouselWidth, index])
  const left = CAROUSEL_BAR_HORIZONTAL_PADDING + CAROUSEL_DOT_SPACING * index - DOT_SIZE / 2
  return <Animated.View style={[styles.dot, { left }, size]} />
}
