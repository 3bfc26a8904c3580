import { useCallback, useInsertionEffect, useRef } from 'react'

/**
 * A function that stays the same and always runs the handler of the latest render: for effects, timers and listeners,
 * never while drawing. React's own `useEffectEvent` keeps the first closure in a memo component, so in every `observer`.
 */
export function useEvent<Args extends unknown[], Result>(handler: (...args: Args) => Result) {
  const latest = useRef(handler)
  useInsertionEffect(() => {
    latest.current = handler
  })
  return useCallback((...args: Args): Result => latest.current(...args), [])
}
