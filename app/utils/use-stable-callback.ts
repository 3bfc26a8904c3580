import { useCallback, useInsertionEffect, useRef } from 'react'

/**
 * A stable function that always calls the latest render's handler: for effects, timers and listeners, never while
 * rendering. React's `useEffectEvent` keeps the first closure in memo components, and so in every `observer`.
 */
export function useStableCallback<Args extends unknown[], Result>(handler: (...args: Args) => Result) {
  const latest = useRef(handler)
  useInsertionEffect(() => {
    latest.current = handler
  })
  return useCallback((...args: Args): Result => latest.current(...args), [])
}
