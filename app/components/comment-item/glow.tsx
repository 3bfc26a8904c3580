import { palette } from 'app/theme/design-system'
import { useEffect, useState } from 'react'
import { StyleSheet } from 'react-native'
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated'

interface GlowProps {
  /** Id of the glowing item. Lists reuse rows, and the glow must not fade out on another item. */
  id: string
  isOn: boolean
}

/** A colour that fades in over a whole row, and out. */
export function Glow({ id, isOn }: GlowProps) {
  // Most rows never glow, so the animated view is created only when one first does.
  const [lit, setLit] = useState(isOn ? id : '')
  if (isOn && lit !== id) setLit(id)
  return lit === id ? <Light key={id} isOn={isOn} /> : null
}

function Light({ isOn }: Pick<GlowProps, 'isOn'>) {
  const strength = useSharedValue(0)
  useEffect(() => {
    strength.value = withTiming(Number(isOn), { duration: 250 })
  }, [isOn, strength])
  const look = useAnimatedStyle(() => ({ opacity: 0.15 * strength.value }))
  return <Animated.View aria-hidden style={[styles.glow, look]} />
}

const styles = StyleSheet.create({
  glow: { ...StyleSheet.absoluteFill, backgroundColor: palette.notifyOrange, pointerEvents: 'none' },
})
