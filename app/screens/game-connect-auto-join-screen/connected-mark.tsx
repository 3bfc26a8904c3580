import { trophyBg } from 'app/design-system/assets'
import { Icon } from 'app/design-system/components/atoms/icon'
import { useEffect } from 'react'
import { StyleSheet, View } from 'react-native'
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withSequence,
  withTiming,
} from 'react-native-reanimated'

const LINEAR = { easing: Easing.linear }

/** A gamepad over rays that turn and pulse. */
export function ConnectedMark() {
  const turn = useSharedValue(0)
  const scale = useSharedValue(1)
  useEffect(() => {
    turn.value = withRepeat(withTiming(360, { ...LINEAR, duration: 10_000 }), -1)
    const beat = withSequence(
      withTiming(1.3, { ...LINEAR, duration: 1000 }),
      withTiming(1, { ...LINEAR, duration: 1000 }),
    )
    scale.value = withRepeat(beat, -1)
  }, [turn, scale])
  const rays = useAnimatedStyle(() => ({ transform: [{ rotate: `${turn.value}deg` }, { scale: scale.value }] }))

  return (
    <View style={styles.mark}>
      <Animated.Image source={trophyBg} style={[styles.rays, rays]} />
      <Icon icon="gamepadSolid" size={100} color="white" />
    </View>
  )
}

const styles = StyleSheet.create({
  mark: { width: 160, height: 130, alignItems: 'center', justifyContent: 'center' },
  rays: { position: 'absolute', width: 120, height: 120, opacity: 0.75 },
})
