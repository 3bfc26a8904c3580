import { useIsPageShown } from 'app/utils/use-is-page-shown'
import { useEffect, useState } from 'react'
import { StyleSheet } from 'react-native'
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated'
import { FullWindowOverlay } from 'react-native-screens'
import type { TopLayerModule } from './top-layer.types'

const FADE = 250

/** iOS presents one native modal at a time, so a `Modal` here would not show while a page has one open. */
export const { TopLayer }: TopLayerModule = {
  TopLayer({ isVisible: isWanted, children }) {
    const isVisible = useIsPageShown() && isWanted
    const [isDrawn, setIsDrawn] = useState(isVisible)
    const opacity = useSharedValue(0)
    const look = useAnimatedStyle(() => ({ opacity: opacity.value }))

    useEffect(() => {
      opacity.value = withTiming(isVisible ? 1 : 0, { duration: FADE })
      if (isVisible) return setIsDrawn(true)
      const gone = setTimeout(() => setIsDrawn(false), FADE)
      return () => clearTimeout(gone)
    }, [isVisible, opacity])

    if (!isVisible && !isDrawn) return null
    return (
      <FullWindowOverlay>
        <Animated.View pointerEvents={isVisible ? 'auto' : 'none'} style={[StyleSheet.absoluteFill, look]}>
          {children}
        </Animated.View>
      </FullWindowOverlay>
    )
  },
}
