import { useFocusEffect } from '@react-navigation/native'
import { PAGE_PAUSE, retryWithBackoff } from 'app/platform/lifecycle/retry-with-backoff'
import type { LoadState } from 'app/utils/load-state'
import { useStableCallback } from 'app/utils/use-stable-callback'
import { useCallback, useState } from 'react'

/**
 * For what loads without `useLoad`: after a failure, calls `load` while the page is shown, until it succeeds. Meanwhile
 * the returned `state` stays "error", whatever `loaded` is. `retry` is for "Try again".
 */
export function useAutoRetry(loaded: LoadState, load: () => Promise<unknown>) {
  const [isRetrying, setIsRetrying] = useState(false)
  const state = isRetrying ? 'error' : loaded
  const hasFailed = state === 'error'

  const attempt = useStableCallback(async () => {
    setIsRetrying(true)
    await load()
    setIsRetrying(false)
    return false // a success ends the effect
  })
  useFocusEffect(
    useCallback(() => {
      if (!hasFailed) return
      let isOver = false
      void retryWithBackoff(attempt, () => isOver, PAGE_PAUSE)
      return () => {
        isOver = true
      }
    }, [hasFailed, attempt]),
  )
  const retry = () => {
    setIsRetrying(false)
    void load()
  }
  return { state, isRetrying, retry }
}
