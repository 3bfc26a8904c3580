import { holdOpen } from 'app/platform/lifecycle/hold-open'
import { useEffect } from 'react'

/** Holds the app open while `isHeld`, until the component goes. With `delayUpdate` browsers don't ask. */
export const useHoldOpen = (isHeld: boolean, hold = holdOpen) => {
  useEffect(() => (isHeld ? hold() : undefined), [isHeld, hold])
}
