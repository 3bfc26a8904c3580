import { NavigationContext, useFocusEffect } from '@react-navigation/native'
import { isNotFound, isUnanswered } from 'app/api/result'
import { showFailure } from 'app/dialogs/show-failure'
import { onReturn } from 'app/platform/lifecycle/app-return'
import { PAGE_PAUSE, retryWithBackoff } from 'app/platform/lifecycle/retry-with-backoff'
import type { LoadState } from 'app/utils/load-state'
import { useStableCallback } from 'app/utils/use-stable-callback'
import { use, useCallback, useEffect, useRef, useState } from 'react'

interface Outcome {
  kind: string
  code?: string
}

type Load = () => Promise<Outcome | null | undefined>

interface Options {
  /** Loads only until it has succeeded. */
  once?: boolean
  /** Whether the store still has what was loaded: another page may have replaced it, e.g. by another match. */
  isHeld?: () => boolean
}

/** Sheets are outside of the navigator, where `useFocusEffect` throws. */
const useMountEffect: typeof useFocusEffect = (effect) => useEffect(effect, [effect])

/**
 * Loads what a page or an open sheet shows: when it opens, each time the user returns to it or to the app, and after a
 * failure until the server responds. `load` may resolve to undefined if there was nothing to load.
 *
 * Meanwhile, and if loading fails, the page keeps what it shows. If that is nothing, it renders `state`, or a
 * `NotFoundScreen` if `isGone`. Lists that can be pulled down take `isRefreshing` and `refresh`, whose failure causes an
 * alert; a failed `reload` doesn't.
 */
export function useLoad(load: Load, { once = false, isHeld = () => true }: Options = {}) {
  const [state, setState] = useState<LoadState>('pending')
  const [isGone, setIsGone] = useState(false)
  const [isRefreshing, setIsRefreshing] = useState(false)
  const isShown = useRef(false)
  const latest = useRef<Promise<Outcome>>(undefined)

  /** Resolves to the result of the latest load, which may have started later, or to "stale" if the user has left. */
  const reload = useStableCallback((): Promise<Outcome> => {
    const isOver = () => !isShown.current || latest.current !== loading
    const attempt = async () => {
      const result = (await load()) ?? { kind: 'ok' }
      if (isOver()) return (isShown.current && latest.current) || { kind: 'stale' }
      const isLoaded = result.kind === 'ok' || result.kind === 'stale'
      setState((shown) => (isLoaded || shown === 'done' ? 'done' : 'error'))
      setIsGone((wasGone) => !isLoaded && (wasGone || isNotFound(result))) // access may come back, e.g. by an invitation
      return result
    }
    const isKept = isHeld() // before `load`, which may change it
    setState((shown) => (shown === 'done' && isKept ? shown : 'pending'))
    const loading = attempt()
    latest.current = loading
    void loading.then((result) => {
      if (isUnanswered(result)) void retryWithBackoff(async () => !isUnanswered(await attempt()), isOver, PAGE_PAUSE)
    })
    return loading
  })

  const refresh = useStableCallback(async () => {
    setIsRefreshing(true)
    const result = await reload()
    setIsRefreshing(false)
    if (!isNotFound(result)) showFailure(result) // a page that shows older data from the store hides its `state`
  })

  const loadIfNeeded = useStableCallback(() => {
    if (!once || state !== 'done' || isGone) void reload()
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
