import { useIsPageShown } from 'app/utils/use-is-page-shown'
import { observer } from 'mobx-react-lite'
import { useEffect, useLayoutEffect, useState } from 'react'
import { StyleSheet } from 'react-native'
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated'
import { FullWindowOverlay } from 'react-native-screens'
import { hideKeyboard } from '../inputs/hide-keyboard'
import { isSigningOn } from '../links/sign-on-page'
import type { TopLayerModule } from './top-layer.types'

const FADE = 250

/** iOS presents one native modal at a time, so a `Modal` here would not show while a page has one open. */
export const { TopLayer }: TopLayerModule = {
  TopLayer: observer(function TopLayer({ isVisible: isWanted, children }) {
    const isPageShown = useIsPageShown()
    const isVisible = isPageShown && isWanted && !isSigningOn()
    const [isDrawn, setIsDrawn] = useState(isVisible)
    const opacity = useSharedValue(0)
    const look = useAnimatedStyle(() => ({ opacity: opacity.value }))

    // The keyboard would cover the lower half. A field within the layer takes the focus later.
    useLayoutEffect(() => {
      if (isVisible) hideKeyboard()
    }, [isVisible])
    useEffect(() => {
      opacity.value = withTiming(isVisible ? 1 : 0, { duration: FADE })
      if (isVisible) return setIsDrawn(true)
      const gone = setTimeout(() => setIsDrawn(false), FADE)
      return () => clearTimeout(gone)
    }, [isVisible, opacity])

    // No fade-out on a covered page: it may freeze before the end, which would leave the layer on screen.
    if (!isPageShown || (!isVisible && !isDrawn)) return null
    return (
      <FullWindowOverlay>
        <Animated.View pointerEvents={isVisible ? 'auto' : 'none'} style={[StyleSheet.absoluteFill, look]}>
          {children}
        </Animated.View>
      </FullWindowOverlay>
    )
  }),
}
