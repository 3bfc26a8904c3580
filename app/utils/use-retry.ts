import { useEffect, useRef } from 'react'
import { retryWithBackoff } from './retry-with-backoff'
import { useStableCallback } from './use-stable-callback'

/** For a page that is empty after a failed first load: retries until the data is there or the page closes. */
export function useRetry(load: () => Promise<unknown>, isDone: () => boolean) {
  const isRetrying = useRef(false)
  const isGone = useRef(false)
  useEffect(() => {
    isGone.current = false
    return () => {
      isGone.current = true
    }
  }, [])
  return useStableCallback(async () => {
    if (isRetrying.current || isDone()) return
    isRetrying.current = true
    const attempt = async () => {
      if (!isDone()) await load()
      return isDone()
    }
    await retryWithBackoff(attempt, () => isGone.current)
    isRetrying.current = false
  })
}
