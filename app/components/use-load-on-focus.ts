import { useFocusEffect } from '@react-navigation/native'
import { isNotFound } from 'app/api/result'
import { onReturn } from 'app/platform/app-return'
import { tellFailure } from 'app/utils/tell-failure'
import { useEvent } from 'app/utils/use-event'
import type { LoadState } from 'app/utils/use-loading'
import { useCallback, useRef, useState } from 'react'

type Load = () => Promise<{ kind: string; code?: string }>

/**
 * Loads the object of a page each time the page gains focus, when the app returns to it from the background or finds the
 * network again, and on `reload`. Once the object is gone the page shows `NotFoundScreen`; other failures are told, and
 * the page keeps what it has. `state` is for the `ListState` of a page that has nothing yet; with `isEmpty` the failure is
 * told there alone.
 */
export function useLoadOnFocus(load: Load, { isEmpty = false } = {}) {
  const [isGone, setIsGone] = useState(false)
  const [state, setState] = useState<LoadState>('pending')
  const latest = useRef(0)

  const request = useEvent(async (isAsked: boolean) => {
    latest.current++
    const attempt = latest.current
    setState('pending')
    const result = await load()
    if (attempt !== latest.current || result.kind === 'stale') return // left, reloaded or signed out meanwhile
    setState(result.kind === 'ok' ? 'done' : 'error')
    if (result.kind === 'ok')
      setIsGone(false) // access may have come back, as by an invitation
    else if (isNotFound(result)) setIsGone(true)
    else if (isAsked && !isEmpty) tellFailure(result)
  })

  const reload = useCallback(() => request(true), [request])
  /** After an action that has told its own failure. */
  const reloadQuietly = useCallback(() => request(false), [request])

  useFocusEffect(
    useCallback(() => {
      void reload()
      const stopListening = onReturn(() => void reloadQuietly())
      return () => {
        stopListening()
        latest.current++
      }
    }, [reload, reloadQuietly]),
  )
  return { isGone, state, reload, reloadQuietly }
}
