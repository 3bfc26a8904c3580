import { useFocusEffect } from '@react-navigation/native'
import { PAGE_PAUSE, retryWithBackoff } from 'app/platform/lifecycle/retry-with-backoff'
import type { LoadState } from 'app/utils/load-state'
import { useStableCallback } from 'app/utils/use-stable-callback'
import { useCallback, useState } from 'react'

/** For what loads without `useLoad`: after a failure, calls `load` while the page is shown, until it succeeds. */
export function useAutoRetry(state: LoadState, load: () => unknown) {
  const [hasFailed, setHasFailed] = useState(false)
  // "pending" doesn't end a failure: that may be a retry, and the next one must wait longer.
  const isFailing = state === 'error' || (hasFailed && state === 'pending')
  if (isFailing !== hasFailed) setHasFailed(isFailing)

  const attempt = useStableCallback(async () => {
    await load()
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
}
