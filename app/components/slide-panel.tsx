import { Reachable } from 'app/platform/accessibility/reachable'
import { onBackPress } from 'app/platform/navigation/back-press'
import { DialogFrame } from 'app/platform/overlays/dialog-frame'
import { themePalette, timing } from 'app/theme'
import { useStableCallback } from 'app/utils/use-stable-callback'
import { type ReactNode, useEffect, useState } from 'react'
import { StyleSheet, useWindowDimensions, View } from 'react-native'
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated'

interface SlidePanelProps {
  accessibilityLabel: string
  /** Called when the closing animation has ended. */
  onGone(): void
  children: (goBack: () => void) => ReactNode
}

/**
 * Slides over the rest of the sheet, which the parent disables meanwhile. The device's back button closes the panel
 * first.
 */
export const SlidePanel = ({ accessibilityLabel, onGone, children }: SlidePanelProps) => {
  const { width } = useWindowDimensions()
  const x = useSharedValue(width)
  const slid = useAnimatedStyle(() => ({ transform: [{ translateX: x.value }] }))
  const [isLeaving, setIsLeaving] = useState(false)
  const goBack = () => setIsLeaving(true)
  useEffect(() => (isLeaving ? undefined : onBackPress(() => setIsLeaving(true))), [isLeaving])

  const end = useStableCallback(onGone)
  useEffect(() => {
    x.value = withTiming(isLeaving ? width : 0, { duration: timing.quick })
    if (!isLeaving) return
    const gone = setTimeout(() => end(), timing.quick)
    return () => clearTimeout(gone)
  }, [isLeaving, width, x])

  return (
    <Reachable isReachable={!isLeaving} style={StyleSheet.absoluteFill}>
      <Animated.View style={[styles.panel, slid]}>
        <DialogFrame label={accessibilityLabel} onEscape={goBack} style={{ flex: 1 }}>
          {children(goBack)}
        </DialogFrame>
      </Animated.View>
      {isLeaving ? <View collapsable={false} style={styles.cover} /> : null}
    </Reachable>
  )
}

const styles = StyleSheet.create({
  panel: { ...StyleSheet.absoluteFill, backgroundColor: themePalette.white },
  /** Blocks presses during the animation, such as the second half of a double press. */
  cover: StyleSheet.absoluteFill,
})
