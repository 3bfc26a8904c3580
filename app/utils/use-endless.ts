import { type CSSAnimationKeyframes, type CSSAnimationSettings, useReducedMotion } from 'react-native-reanimated'

/** A style whose movement repeats without end and beside all code: a loader turns on while the app is busy. */
export function useEndless(movement: CSSAnimationKeyframes, millis: number, settings?: CSSAnimationSettings) {
  if (useReducedMotion()) return undefined
  return {
    animationName: movement,
    animationDuration: millis,
    animationIterationCount: 'infinite' as const,
    animationTimingFunction: 'ease-in-out' as const,
    ...settings,
  }
}
