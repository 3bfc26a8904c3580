import { useFocusEffect } from '@react-navigation/native'
import { isNotFound, isUnanswered } from 'app/api/result'
import { onReturn } from 'app/platform/lifecycle/app-return'
import { tellFailure } from 'app/utils/tell-failure'
import { useEvent } from 'app/utils/use-event'
import type { LoadState } from 'app/utils/use-loading'
import { useCallback, useRef, useState } from 'react'

type Load = () => Promise<{ kind: string; code?: string } | undefined>

interface Options {
  /**
   * By default also each time the page gains focus, and when the app returns to it. With "opening" only who comes back to
   * the page after a failure has it loaded again.
   */
  on?: 'focus' | 'opening'
  /** For a page that shows `state` while it is empty: a failure is told there alone. */
  isEmpty?: boolean
}

/**
 * Loads what a page shows, and again on `reload`. Once its object is gone the page shows `NotFoundScreen`; after other
 * failures it keeps what it has. They are told when the user asked, or the page has nothing yet.
 */
export function useLoad(load: Load, { on = 'focus', isEmpty }: Options = {}) {
  const [isGone, setIsGone] = useState(false)
  const [state, setState] = useState<LoadState>('pending')
  const latest = useRef(0)
  const isComplete = useRef(false)
  const needsLoad = useRef(true)

  const ask = async () => (await load()) ?? { kind: 'ok' }
  const request = useEvent(async (isAsked: boolean, isReturn = false) => {
    latest.current++
    const attempt = latest.current
    // An open page keeps what it shows, including the words for an empty list.
    const isKept = isReturn && state === 'done'
    if (!isKept) setState('pending')
    let result = await ask()
    // The first request after a return is often lost with its old connection.
    if (isReturn && isUnanswered(result) && attempt === latest.current) result = await ask()
    if (attempt !== latest.current) return // left or reloaded meanwhile
    if (result.kind === 'stale') return setState('done') // a newer answer is in the store, or nobody is signed in
    if (result.kind === 'ok') setState('done')
    else if (!isKept) setState('error')
    needsLoad.current = result.kind !== 'ok'
    if (result.kind === 'ok') {
      isComplete.current = true
      setIsGone(false) // access may have come back, as by an invitation
    } else if (isNotFound(result)) setIsGone(true)
    else if (isEmpty === undefined ? isAsked || !isComplete.current : isAsked && !isEmpty) tellFailure(result)
  })

  const reload = useCallback(() => request(true), [request])
  /** After an action that has told its own failure. */
  const reloadQuietly = useCallback(() => request(false), [request])

  useFocusEffect(
    useCallback(() => {
      if (on === 'opening' && !needsLoad.current) return
      needsLoad.current = false
      void reloadQuietly()
      if (on === 'opening') return
      const stopListening = onReturn(() => void request(false, true))
      return () => {
        stopListening()
        latest.current++
      }
    }, [on, request, reloadQuietly]),
  )
  return { isGone, state, reload, reloadQuietly }
}
