import { useEndless } from './use-endless'

/** A style that fades down to `low` and back without end, in `millis` milliseconds each. */
export const usePulse = (low: number, millis: number) =>
  useEndless({ from: { opacity: 1 }, to: { opacity: low } }, millis, { animationDirection: 'alternate' })
