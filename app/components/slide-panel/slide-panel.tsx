import { onBackPress } from 'app/platform/back-press'
import { palette } from 'app/theme'
import { type ReactNode, useEffect, useEffectEvent, useRef } from 'react'
import { StyleSheet, useWindowDimensions } from 'react-native'
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated'

const SLIDE = 300

interface SlidePanelProps {
  /** Called when the panel has slid away. */
  onGone(): void
  children: (goBack: () => void) => ReactNode
}

/** Slides over the rest of the sheet; going back by the device's own means closes it first. */
export const SlidePanel = ({ onGone, children }: SlidePanelProps) => {
  const { width } = useWindowDimensions()
  const x = useSharedValue(width)
  const slid = useAnimatedStyle(() => ({ transform: [{ translateX: x.value }] }))

  const leaving = useRef<ReturnType<typeof setTimeout>>(undefined)
  const goBack = () => {
    x.value = withTiming(width, { duration: SLIDE })
    leaving.current = setTimeout(onGone, SLIDE)
  }
  const onBack = useEffectEvent(goBack)
  useEffect(() => {
    x.value = withTiming(0, { duration: SLIDE })
    const stopListening = onBackPress(() => onBack())
    return () => {
      stopListening()
      clearTimeout(leaving.current) // another panel may have taken its place
    }
  }, [x])

  return <Animated.View style={[styles.panel, slid]}>{children(goBack)}</Animated.View>
}

const styles = StyleSheet.create({ panel: { ...StyleSheet.absoluteFill, backgroundColor: palette.white } })
