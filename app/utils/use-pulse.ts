import { useEndless } from './use-endless'

/** An opacity animation down to `low` and back, in `millis` milliseconds each. */
export const usePulse = (low: number, millis: number) =>
  useEndless({ from: { opacity: 1 }, to: { opacity: low } }, millis, { animationDirection: 'alternate' })
