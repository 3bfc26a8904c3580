import { NavigationContext, useFocusEffect } from '@react-navigation/native'
import { isNotFound, isUnanswered } from 'app/api/result'
import { showFailure } from 'app/dialogs/show-failure'
import { onReturn } from 'app/platform/lifecycle/app-return'
import { retryWithBackoff } from 'app/platform/lifecycle/retry-with-backoff'
import { startStopwatch } from 'app/platform/lifecycle/standstill'
import type { LoadState } from 'app/utils/load-state'
import { useStableCallback } from 'app/utils/use-stable-callback'
import { use, useCallback, useEffect, useRef, useState } from 'react'

interface Outcome {
  kind: string
  code?: string
}

/** Milliseconds before the first retry: nothing may change under a finger that is about to press "Try again". */
const PAUSE = 3000

/** Milliseconds within which a lost connection is noticed. Later it is a time-out, which Android reports the same way. */
const SOON = 2000

/** Sheets are outside of the navigator, where `useFocusEffect` throws. */
const useMountEffect: typeof useFocusEffect = (effect) => useEffect(effect, [effect])

/**
 * Loads what a page or an open sheet shows: when it opens, each time the user returns to it or to the app, and after a
 * failure until the server responds. With `once`, only until it has loaded. `load` may resolve to undefined if there
 * was nothing to load.
 *
 * Meanwhile, and if loading fails, the page keeps what it shows. If that is nothing, it renders `state`, or a
 * `NotFoundScreen` if `isGone`. Lists that can be pulled down take `isRefreshing` and `refresh`, whose failure causes an
 * alert; a failed `reload` doesn't.
 */
export function useLoad(load: () => Promise<Outcome | null | undefined>, { once = false } = {}) {
  const [state, setState] = useState<LoadState>('pending')
  const [isGone, setIsGone] = useState(false)
  const [isRefreshing, setIsRefreshing] = useState(false)
  const isShown = useRef(false)
  const latest = useRef(0)

  const reload = useStableCallback(async () => {
    latest.current++
    const number = latest.current
    const isOver = () => !isShown.current || number !== latest.current
    const send = async (): Promise<Outcome> => (await load()) ?? { kind: 'ok' }
    const attempt = async () => {
      const time = startStopwatch()
      let result = await send()
      const { ran } = time.read()
      time.stop()
      // After a return, the first request is often lost with its old connection.
      if (result.kind === 'cannot-connect' && ran < SOON && !isOver()) result = await send()
      if (isOver()) return { kind: 'stale' }
      const isLoaded = result.kind === 'ok' || result.kind === 'stale'
      setState((shown) => (isLoaded || shown === 'done' ? 'done' : 'error'))
      setIsGone((wasGone) => !isLoaded && (wasGone || isNotFound(result))) // access may come back, e.g. by an invitation
      return result
    }
    setState((shown) => (shown === 'done' ? shown : 'pending'))
    const result = await attempt()
    if (isUnanswered(result)) void retryWithBackoff(async () => !isUnanswered(await attempt()), isOver, PAUSE)
    return result
  })

  const refresh = useStableCallback(async () => {
    setIsRefreshing(true)
    const result = await reload()
    setIsRefreshing(false)
    if (!isNotFound(result)) showFailure(result) // a page that shows older data from the store hides its `state`
  })

  const loadIfNeeded = useStableCallback(() => {
    if (!once || state !== 'done') void reload()
  })
  const useVisit = use(NavigationContext) ? useFocusEffect : useMountEffect
  useVisit(
    useCallback(() => {
      isShown.current = true
      loadIfNeeded()
      const stopListening = onReturn(loadIfNeeded)
      return () => {
        isShown.current = false
        stopListening()
      }
    }, [loadIfNeeded]),
  )
  return { state, isGone, reload, isRefreshing, refresh }
}
