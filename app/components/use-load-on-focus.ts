import { useFocusEffect } from '@react-navigation/native'
import { isNotFound } from 'app/api/result'
import { tellFailure } from 'app/utils/tell-failure'
import { useEvent } from 'app/utils/use-event'
import { useCallback, useRef, useState } from 'react'

type Load = () => Promise<{ kind: string; code?: string }>

/**
 * Loads the object of a page each time the page gains focus, and on `reload`. Once the object is gone the page shows
 * `NotFoundScreen`; other failures are told, and the page keeps what it has.
 */
export function useLoadOnFocus(load: Load) {
  const [isGone, setIsGone] = useState(false)
  const latest = useRef(0)

  const reload = useEvent(async () => {
    latest.current++
    const request = latest.current
    const result = await load()
    if (request !== latest.current) return // left or reloaded meanwhile
    if (result.kind === 'ok')
      setIsGone(false) // access may have come back, as by an invitation
    else if (isNotFound(result)) setIsGone(true)
    else tellFailure(result)
  })

  useFocusEffect(
    useCallback(() => {
      void reload()
      return () => {
        latest.current++
      }
    }, [reload]),
  )
  return { isGone, reload }
}
