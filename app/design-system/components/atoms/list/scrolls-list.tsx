import { isCovered } from 'app/platform/views/is-covered'
import { type ComponentProps, type PropsWithChildren, useMemo, useRef } from 'react'
import { Gesture, GestureDetector } from 'react-native-gesture-handler'
import Animated, { type SharedValue } from 'react-native-reanimated'
import { findShownList } from './shared-scroll'

type ScrollsListProps = PropsWithChildren<
  Pick<ComponentProps<typeof Animated.View>, 'onLayout' | 'ref' | 'style'> & { scroll: SharedValue<number> }
>

/** How long the momentum lasts after a swipe, in seconds at its initial speed. */
const GLIDE = 0.3

/** An overlay on a list: dragging it, or using the mouse wheel over it, scrolls the visible list. */
export function ScrollsList({ scroll, children, ...props }: ScrollsListProps) {
  const start = useRef(0)
  const drag = useMemo(() => {
    const move = (by: number, animated = false) =>
      findShownList(scroll)?.scrollTo(Math.max(start.current - by, 0), animated)
    return Gesture.Pan()
      .runOnJS(true)
      .activeOffsetY([-10, 10])
      .failOffsetX([-10, 10])
      .onStart(() => {
        start.current = findShownList(scroll)?.offset.value ?? 0
      })
      .onUpdate(({ translationY }) => move(translationY))
      .onEnd(({ translationY, velocityY }) => move(translationY + velocityY * GLIDE, true))
  }, [scroll])

  const wheel = ({ deltaY }: { deltaY: number }) => {
    const list = findShownList(scroll)
    list?.scrollTo(Math.max(list.offset.value + deltaY, 0))
  }
  /** Scrolls up if the keyboard focuses something hidden. Without `relatedTarget`, the window only regained focus. */
  const show = ({ target, relatedTarget }: { target: object; relatedTarget?: object | null }) => {
    if (relatedTarget && isCovered(target)) findShownList(scroll)?.scrollTo(0)
  }
  return (
    <GestureDetector gesture={drag}>
      <Animated.View {...props} {...{ onWheel: wheel, onFocus: show }}>
        {children}
      </Animated.View>
    </GestureDetector>
  )
}
