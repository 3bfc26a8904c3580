import { useEffect } from 'react'
import {
  cancelAnimation,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withRepeat,
  withSequence,
  withTiming,
} from 'react-native-reanimated'

const to = (value: number, duration: number) => withTiming(value, { duration })

/** Every 3.2 seconds a swell with a shake in it, for as long as `isOn`. */
export const useWobble = (isOn: boolean) => {
  const scale = useSharedValue(1)
  const turn = useSharedValue(0)
  useEffect(() => {
    if (!isOn) return
    scale.value = withRepeat(withSequence(withDelay(2000, to(1.2, 300)), withDelay(600, to(1, 300))), -1)
    turn.value = withRepeat(withSequence(withDelay(2300, to(20, 150)), to(-20, 300), to(0, 150), to(0, 300)), -1)
    return () => {
      cancelAnimation(scale)
      cancelAnimation(turn)
      scale.value = 1
      turn.value = 0
    }
  }, [isOn, scale, turn])
  return useAnimatedStyle(() => ({ transform: [{ scale: scale.value }, { rotate: `${turn.value}deg` }] }))
}
