import { useStores } from 'app/models/root-store/root-store-context'
import { usePageColumn } from 'app/platform/window/use-page-column'
import { useEffect, useMemo } from 'react'
import { Gesture } from 'react-native-gesture-handler'
import { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated'
import { LOBBY_DETAIL_WIDGET_COLLAPSED_WIDTH, LOBBY_DETAIL_WIDGET_MARGIN } from './lobby-detail-widget.styles'

const TIMING = { duration: 300 }
/** Released further left than this, or flicked faster, the card closes. */
const CLOSE_OFFSET = -100
const CLOSE_VELOCITY = -2000

/** The card's position: follows the store, and the finger while it is dragged. */
export function useSlide() {
  const { lobbyStore } = useStores()
  const { lobbyWidgetExpanded, collapseLobbyWidget } = lobbyStore
  const { width } = usePageColumn()
  const closed = 2 * LOBBY_DETAIL_WIDGET_MARGIN + LOBBY_DETAIL_WIDGET_COLLAPSED_WIDTH - width
  const rest = lobbyWidgetExpanded ? LOBBY_DETAIL_WIDGET_MARGIN : closed
  const x = useSharedValue(rest)
  const slid = useAnimatedStyle(() => ({ transform: [{ translateX: x.value }] }))

  useEffect(() => {
    x.value = withTiming(rest, TIMING)
  }, [rest, x])

  const drag = useMemo(() => {
    let start = 0
    return Gesture.Pan()
      .runOnJS(true)
      .enabled(lobbyWidgetExpanded)
      .activeOffsetX([-10, 10])
      .failOffsetY([-20, 20])
      .onStart(() => {
        start = x.value
      })
      .onUpdate(({ translationX }) => {
        x.value = Math.min(start + translationX, LOBBY_DETAIL_WIDGET_MARGIN)
      })
      .onEnd(({ velocityX }) => {
        if (x.value < CLOSE_OFFSET || velocityX < CLOSE_VELOCITY) collapseLobbyWidget()
        else x.value = withTiming(LOBBY_DETAIL_WIDGET_MARGIN, TIMING)
      })
  }, [lobbyWidgetExpanded, collapseLobbyWidget, x])

  return { drag, slid }
}
