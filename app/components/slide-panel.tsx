import { onBackPress } from 'app/platform/back-press'
import { palette, timing } from 'app/theme'
import { useEvent } from 'app/utils/use-event'
import { type ReactNode, useEffect, useState } from 'react'
import { StyleSheet, useWindowDimensions, View } from 'react-native'
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated'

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
  const [isLeaving, setIsLeaving] = useState(false)
  const goBack = () => setIsLeaving(true)
  useEffect(() => onBackPress(() => setIsLeaving(true)), [])

  const end = useEvent(onGone)
  useEffect(() => {
    x.value = withTiming(isLeaving ? width : 0, { duration: timing.quick })
    if (!isLeaving) return
    const gone = setTimeout(() => end(), timing.quick)
    return () => clearTimeout(gone)
  }, [isLeaving, width, x])

  return (
    <View style={StyleSheet.absoluteFill}>
      <Animated.View style={[styles.panel, slid]}>{children(goBack)}</Animated.View>
      {isLeaving ? <View style={styles.cover} /> : null}
    </View>
  )
}

const styles = StyleSheet.create({
  panel: { ...StyleSheet.absoluteFill, backgroundColor: palette.white },
  /** Takes what is pressed meanwhile, such as the second half of a double press. */
  cover: StyleSheet.absoluteFill,
})
