import { Reachable } from 'app/platform/accessibility/reachable'
import { type PropsWithChildren, useEffect, useState } from 'react'
import { type LayoutChangeEvent, StyleSheet } from 'react-native'
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated'

type CollapsibleProps = PropsWithChildren<{ collapsed: boolean; onHeight?: (height: number) => void }>

/** Animates its content open and shut. Collapsed content stays mounted, but can't be touched, focused or read out. */
export function Collapsible({ collapsed, onHeight, children }: CollapsibleProps) {
  const [height, setHeight] = useState(0)
  const open = useSharedValue(collapsed ? 0 : 1)

  useEffect(() => {
    open.value = withTiming(collapsed ? 0 : 1)
  }, [collapsed, open])

  const slide = useAnimatedStyle(() => ({ height: open.value === 1 ? 'auto' : open.value * height }), [height])

  const measure = ({ nativeEvent }: LayoutChangeEvent) => {
    if (!nativeEvent.layout.height) return
    setHeight(nativeEvent.layout.height)
    onHeight?.(nativeEvent.layout.height)
  }
  return (
    <Animated.View style={[styles.frame, slide]} pointerEvents={collapsed ? 'none' : 'auto'}>
      <Reachable isReachable={!collapsed} onLayout={measure} style={styles.content}>
        {children}
      </Reachable>
    </Animated.View>
  )
}

const styles = StyleSheet.create({ frame: { flex: 1, overflow: 'hidden' }, content: { flexDirection: 'row' } })
