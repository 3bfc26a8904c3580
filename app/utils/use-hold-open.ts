import { holdOpen } from 'app/platform/hold-open'
import { useEffect } from 'react'

/** Holds the app open while `isHeld`, until the component goes. */
export const useHoldOpen = (isHeld: boolean) => {
  useEffect(() => (isHeld ? holdOpen() : undefined), [isHeld])
}
