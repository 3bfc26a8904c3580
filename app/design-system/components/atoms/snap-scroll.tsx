import { IS_WEB } from 'app/platform/constants'
import { Children, type ComponentProps, type ReactNode } from 'react'
import { View, type ViewStyle } from 'react-native'
import Animated, { type AnimatedRef } from 'react-native-reanimated'

type SnapScrollProps = Omit<ComponentProps<typeof Animated.ScrollView>, 'children'> & {
  ref?: AnimatedRef<Animated.ScrollView>
  /** Width of each child, and the distance of one swipe. */
  pageWidth: number
  /** Padding at both ends, so that children snap to the middle of a wider view. */
  sideWidth?: number
  children: ReactNode
}

/** Children side by side; each swipe snaps to the next. */
export const SnapScroll = ({ pageWidth, sideWidth = 0, style, children, ...props }: SnapScrollProps) => (
  <Animated.ScrollView
    horizontal
    snapToInterval={pageWidth}
    decelerationRate="fast"
    disableIntervalMomentum
    showsHorizontalScrollIndicator={false}
    scrollEventThrottle={16}
    {...props}
    contentContainerStyle={sideWidth ? { paddingHorizontal: sideWidth } : undefined}
    style={[snapping.scroll, IS_WEB && sideWidth ? ({ scrollPaddingLeft: sideWidth } as ViewStyle) : null, style]}
  >
    {Children.map(children, (page) => (
      <View style={[{ width: pageWidth }, snapping.page]}>{page}</View>
    ))}
  </Animated.ScrollView>
)

/** Browsers snap by CSS. */
const snapping = (
  IS_WEB
    ? {
        scroll: { scrollSnapType: 'x mandatory', overscrollBehaviorX: 'contain' },
        page: { scrollSnapAlign: 'start', scrollSnapStop: 'always' },
      }
    : {}
) as { scroll?: ViewStyle; page?: ViewStyle }
