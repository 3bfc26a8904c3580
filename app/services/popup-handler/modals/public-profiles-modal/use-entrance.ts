import { SCREEN_HEIGHT } from 'app/platform/constants'
import { useEffect } from 'react'
import { useAnimatedStyle, useSharedValue, withDelay, withTiming } from 'react-native-reanimated'

/** Delay until the popup itself is open. */
const START = 1000
const STEP = 800
/** End of the last of the three steps. */
export const ENTERED = START + 3 * STEP

/** An animated value that goes from 0 to 1 during one step. */
const useStep = (step: number) => {
  const value = useSharedValue(0)
  useEffect(() => {
    value.value = withDelay(START + step * STEP, withTiming(1, { duration: STEP }))
  }, [value, step])
  return value
}

/** The entrance animation: the background shrinks to a circle, the phone rises over it, the texts follow. */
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
