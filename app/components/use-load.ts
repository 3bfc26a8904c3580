import { useFocusEffect } from '@react-navigation/native'
import { isNotFound, isUnanswered } from 'app/api/result'
import { onReturn } from 'app/platform/lifecycle/app-return'
import { showFailure } from 'app/utils/show-failure'
import type { LoadState } from 'app/utils/use-loading'
import { useStableCallback } from 'app/utils/use-stable-callback'
import { useCallback, useRef, useState } from 'react'

type Load = () => Promise<{ kind: string; code?: string } | undefined>

interface Options {
  /**
   * "focus" loads each time the page gains focus, and when the app or the network returns. "opening" does so only until
   * a load succeeds.
   */
  on?: 'focus' | 'opening'
  /** For a page that shows `state` while it is empty: a failure then needs no alert. */
  isEmpty?: boolean
}

/**
 * Loads a page's data, and again on `reload`. `isGone` means that the page's object no longer exists: render
 * `NotFoundScreen`. After other failures the page keeps its data. They cause an alert if the user asked for the load,
 * or if the page has no data yet.
 */
export function useLoad(load: Load, { on = 'focus', isEmpty }: Options = {}) {
  const [isGone, setIsGone] = useState(false)
  const [state, setState] = useState<LoadState>('pending')
  const latest = useRef(0)
  const isComplete = useRef(false)
  const needsLoad = useRef(true)

  const ask = async () => (await load()) ?? { kind: 'ok' }
  const request = useStableCallback(async (isAsked: boolean, isReturn = false) => {
    latest.current++
    const attempt = latest.current
    // An open page keeps what it shows, including the text for an empty list.
    const isKept = isReturn && state === 'done'
    if (!isKept) setState('pending')
    let result = await ask()
    // The first request after a return is often lost with its old connection.
    if (isReturn && isUnanswered(result) && attempt === latest.current) result = await ask()
    if (attempt !== latest.current) return // the user has left, or a newer load has started
    if (result.kind === 'stale') return setState('done') // a newer response is in the store, or nobody is signed in
    if (result.kind === 'ok') setState('done')
    else if (!isKept) setState('error')
    needsLoad.current = result.kind !== 'ok'
    if (result.kind === 'ok') {
      isComplete.current = true
      setIsGone(false) // the user may have regained access, e.g. by an invitation
    } else if (isNotFound(result)) setIsGone(true)
    else if (isEmpty === undefined ? isAsked || !isComplete.current : isAsked && !isEmpty) showFailure(result)
  })

  const reload = useCallback(() => request(true), [request])
  /** For use after an action that has already reported its own failure. */
  const reloadQuietly = useCallback(() => request(false), [request])

  useFocusEffect(
    useCallback(() => {
      const isNeeded = () => on === 'focus' || needsLoad.current
      if (isNeeded()) void request(false)
      const stopListening = onReturn(() => isNeeded() && void request(false, true))
      return () => {
        stopListening()
        if (on === 'focus') latest.current++
      }
    }, [on, request]),
  )
  return { isGone, state, reload, reloadQuietly }
}
