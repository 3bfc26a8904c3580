import { circle } from 'app/theme/circle'
import { palette } from 'app/theme/design-system'
import { useEffect } from 'react'
import { StyleSheet } from 'react-native'
import Animated, { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated'
import { Text } from '../atoms/text'

type GlyphProps = {
  size: number
  text: string
  shown: boolean
  /** How far the count floats up. */
  verticalOffset: number
}

/** Milliseconds, both to appear and to disappear. */
export const GLYPH_ANIMATION_DURATION = 250

/** A count that floats up from the pressed button. */
export function Glyph({ size, text, shown, verticalOffset }: GlyphProps) {
  const risen = useSharedValue(0)
  useEffect(() => {
    const easing = shown ? Easing.out(Easing.back(2)) : Easing.in(Easing.quad)
    risen.value = withTiming(shown ? 1 : 0, { duration: GLYPH_ANIMATION_DURATION, easing })
  }, [shown, risen])

  const look = useAnimatedStyle(() => ({
    opacity: Math.min(risen.value * 2, 1),
    transform: [{ translateY: -verticalOffset * risen.value }, { scale: risen.value }],
  }))
  return (
    <Animated.View aria-hidden={!shown} style={[styles.glyph, circle(size), look]}>
      <Text text={text} color="white" fontPreset="SMALL_BOLD" numberOfLines={1} />
    </Animated.View>
  )
}

const styles = StyleSheet.create({
  glyph: {
    position: 'absolute',
    bottom: 0,
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: palette.tolvaBlue,
    pointerEvents: 'none',
  },
})
