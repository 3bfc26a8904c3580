import { useFocusEffect } from '@react-navigation/native'
import { isUnanswered } from 'app/api/result'
import { showFailure } from 'app/dialogs/show-failure'
import { useStores } from 'app/models/root-store/root-store-context'
import { onReturn } from 'app/platform/lifecycle/app-return'
import { retryWithBackoff } from 'app/platform/lifecycle/retry-with-backoff'
import { useStableCallback } from 'app/utils/use-stable-callback'
import { useTimer } from 'app/utils/use-timer'
import { useCallback, useEffect, useRef } from 'react'
import { type SearchKind, type SearchPill, searchKinds } from './discover-screen-context'

const TYPING_PAUSE_MILLIS = 500
/** Before the first retry: nothing may change under a finger that is about to press "Try again". */
const RETRY_PAUSE_MILLIS = 3000

/**
 * Searches for the text after typing and on the return key. Searching for the same text again keeps its results until
 * new ones arrive. On a change of pill and on a return to the page, it only runs searches that failed or were last made
 * for another text, since other pages search for people, too. While the page is shown, failed searches are retried until
 * the server responds.
 */
export function useSearch(text: string, pill: SearchPill) {
  const { searches } = useStores().discoverStore
  const pause = useTimer()
  const isMissing = (kind: SearchKind) => searches[kind].text !== text || searches[kind].stateFor(text) === 'error'
  const ask = useStableCallback((isWanted: typeof isMissing = isMissing) => {
    const wanted = searchKinds.filter((kind) => text && (pill === 'ALL' || pill === kind) && isWanted(kind))
    return Promise.all(wanted.map(async (kind) => ({ kind: 'ok', ...(await searches[kind].search(text)), of: kind })))
  })
  const isShown = useRef(false)
  const isRetrying = useRef(false)
  const retry = async () => {
    if (isRetrying.current) return
    isRetrying.current = true
    await retryWithBackoff(
      async () => !(await ask()).some(isUnanswered),
      () => !isShown.current,
      RETRY_PAUSE_MILLIS,
    )
    isRetrying.current = false
  }
  const search = async (isWanted?: typeof isMissing) => {
    const results = await ask(isWanted)
    if (results.some(isUnanswered)) void retry()
    // An empty list shows the failure itself.
    return results.find(({ kind, of }) => !['ok', 'stale'].includes(kind) && searches[of].found.length)
  }
  const searchMissing = useStableCallback(() => void search())
  const searchAnew = () => search((kind) => searches[kind].text !== text || searches[kind].stateFor(text) !== 'pending')
  const searchTyped = useStableCallback(() => void searchAnew()) // an alert would interrupt the typing
  const searchNow = useStableCallback(async () => {
    pause.stop()
    showFailure(await searchAnew())
  })

  useEffect(() => {
    if (pill) searchMissing()
  }, [pill, searchMissing])
  useFocusEffect(
    useCallback(() => {
      isShown.current = true
      searchMissing()
      const stopListening = onReturn(searchMissing)
      return () => {
        isShown.current = false
        stopListening()
      }
    }, [searchMissing]),
  )
  return {
    searchNow,
    /** Call it on the key press, not after rendering, which would lengthen the pause on slow devices. */
    searchSoon: useCallback(() => pause.start(searchTyped, TYPING_PAUSE_MILLIS), [pause, searchTyped]),
  }
}
