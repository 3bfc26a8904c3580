import { memo, type RefObject, useEffect, useRef, useState } from 'react'
import Animated, { interpolate, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated'
import { Loader } from '../loader'
import { followPull } from './follow-pull'
import { SIZE, styles } from './pull-to-refresh.styles'

type Props = {
  list: RefObject<HTMLElement | null>
  refreshing: boolean
  onRefresh: () => void
  /** Distance of the disc from the top. */
  offset: number
}

/** How far the disc must move to refresh, and where it stays meanwhile. The finger moves twice as far. */
const REACH = 56

/** Pull-to-refresh for browsers, which have no refresh control: a disc follows the finger or mouse from the top. */
export const PullToRefresh = memo(function PullToRefresh({ list, refreshing, onRefresh, offset }: Props) {
  const pulled = useSharedValue(0)
  const [pulling, setPulling] = useState(false)
  const latest = useRef({ refreshing, onRefresh })
  latest.current = { refreshing, onRefresh }

  useEffect(() => {
    pulled.value = withTiming(refreshing ? REACH : 0)
  }, [refreshing, pulled])

  useEffect(() => {
    const node = list.current
    if (!node) return
    return followPull(node, {
      onPull: (distance) => {
        if (latest.current.refreshing) return
        setPulling(distance > 0)
        pulled.value = Math.min(distance / 2, REACH * 1.5)
      },
      onRelease: (distance) => {
        setPulling(false)
        if (latest.current.refreshing) return
        if (distance / 2 >= REACH) latest.current.onRefresh()
        pulled.value = withTiming(0)
      },
    })
  }, [list, pulled])

  const look = useAnimatedStyle(() => ({
    opacity: interpolate(pulled.value, [0, REACH], [0, 1], 'clamp'),
    transform: [{ translateY: offset + pulled.value - SIZE }],
  }))
  return <Animated.View style={[styles.disc, look]}>{pulling || refreshing ? <Loader /> : null}</Animated.View>
})
