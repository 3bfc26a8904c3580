import type { FlashListRef } from '@shopify/flash-list'
import { type RefObject, useEffect, useRef } from 'react'
import { ActivityIndicator, StyleSheet } from 'react-native'
import Animated, { interpolate, type SharedValue, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated'

interface Props {
  list: RefObject<FlashListRef<any> | null>
  refreshing: boolean
  offset: number
  onRefresh: () => void
}

/** How far the indicator comes down, and how far it has to be pulled. */
const REACH = 56

/** The browser has no refresh control: a disc that comes down with the finger, or the mouse, from the top of the list. */
export function PullToRefresh({ list, refreshing, offset, onRefresh }: Props) {
  const pull = useSharedValue(0)
  const refresh = useRef(onRefresh)
  refresh.current = onRefresh

  useEffect(() => {
    pull.value = withTiming(refreshing ? REACH : 0)
  }, [refreshing, pull])

  useEffect(() => {
    const node: HTMLElement | undefined = list.current?.getScrollableNode()
    return node && followPull(node, pull, () => refresh.current())
  }, [list, pull])

  const style = useAnimatedStyle(() => ({
    opacity: interpolate(pull.value, [0, REACH], [0, 1], 'clamp'),
    transform: [{ translateY: offset + pull.value - 40 }],
  }))
  return (
    <Animated.View style={[styles.disc, style]}>
      <ActivityIndicator />
    </Animated.View>
  )
}

const heightOf = (event: TouchEvent | MouseEvent) => ('touches' in event ? event.touches[0]?.clientY : event.clientY) ?? 0

const followPull = (node: HTMLElement, pull: SharedValue<number>, onRefresh: () => void) => {
  const stop = new AbortController()
  const listen = (names: string[], act: (event: TouchEvent | MouseEvent) => void) => {
    for (const name of names) node.addEventListener(name, act as EventListener, { passive: true, signal: stop.signal })
  }
  node.style.overscrollBehaviorY = 'contain'
  let start: number | undefined

  listen(['touchstart', 'mousedown'], (event) => {
    start = node.scrollTop <= 0 ? heightOf(event) : undefined
  })
  listen(['touchmove', 'mousemove'], (event) => {
    if (start === undefined) return
    pull.value = Math.min(Math.max((heightOf(event) - start) / 2, 0), REACH * 1.5)
  })
  listen(['touchend', 'touchcancel', 'mouseup', 'mouseleave'], () => {
    if (start === undefined) return
    start = undefined
    if (pull.value >= REACH) onRefresh()
    pull.value = withTiming(0)
  })
  return () => stop.abort()
}

const styles = StyleSheet.create({
  disc: { position: 'absolute', top: 0, alignSelf: 'center', padding: 8, borderRadius: 20, backgroundColor: 'white', pointerEvents: 'none' },
})
