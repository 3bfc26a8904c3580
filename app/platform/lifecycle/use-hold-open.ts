import { holdOpen } from 'app/platform/lifecycle/hold-open'
import { useEffect } from 'react'

/** Calls `holdOpen` while `isHeld`, until the component unmounts. Pass `delayUpdate` if browsers needn't ask. */
export const useHoldOpen = (isHeld: boolean, hold = holdOpen) => {
  useEffect(() => (isHeld ? hold() : undefined), [isHeld, hold])
}
