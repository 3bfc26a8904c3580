import type { ViewStyle } from 'react-native'
import {
  type CSSAnimationKeyframes,
  type CSSAnimationProperties,
  type CSSAnimationSettings,
  useReducedMotion,
} from 'react-native-reanimated'
import { useIsScrolling } from './scrolling'

type Movement = CSSAnimationKeyframes<ViewStyle>
type Style = CSSAnimationProperties<ViewStyle>

/** A looping decorative animation, which pauses while a list scrolls. */
export const useOrnament = (movement: Movement, millis: number, settings?: CSSAnimationSettings) =>
  useEndless(movement, millis, { ...settings, animationPlayState: useIsScrolling() ? 'paused' : 'running' })

/** A looping animation that runs off the JavaScript thread, so that a loader turns while the app is busy. */
export function useEndless(movement: Movement, millis: number, settings?: CSSAnimationSettings): Style | undefined {
  if (useReducedMotion()) return undefined
  return {
    animationName: movement,
    animationDuration: millis,
    animationIterationCount: 'infinite',
    animationTimingFunction: 'ease-in-out',
    ...settings,
  }
}
