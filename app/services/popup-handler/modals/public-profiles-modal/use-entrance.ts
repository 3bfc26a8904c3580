import { SCREEN_HEIGHT } from 'app/platform/constants'
import { useEffect } from 'react'
import { useAnimatedStyle, useSharedValue, withDelay, withTiming } from 'react-native-reanimated'

/** The popup itself comes first. */
const START = 1000
const STEP = 800
/** When the last of the three steps is done. */
export const ENTERED = START + 3 * STEP

/** One value that goes from 0 to 1 in the given step. */
const useStep = (step: number) => {
  const value = useSharedValue(0)
  useEffect(() => {
    value.value = withDelay(START + step * STEP, withTiming(1, { duration: STEP }))
  }, [value, step])
  return value
}

/** The colour draws back to a circle, the phone rises over it, the words follow. */
export const useEntrance = () => {
  const shrinking = useStep(0)
  const rising = useStep(1)
  const appearing = useStep(2)
  return {
    circle: useAnimatedStyle(() => ({ transform: [{ scaleY: 3 - 2 * shrinking.value }] })),
    phone: useAnimatedStyle(() => ({
      opacity: rising.value,
      transform: [{ translateY: (1 - rising.value) * (SCREEN_HEIGHT / 3) }],
    })),
    bottom: useAnimatedStyle(() => ({ opacity: appearing.value })),
  }
}
