import { useFocusEffect } from '@react-navigation/native'
import { showFailure } from 'app/dialogs/show-failure'
import { useStores } from 'app/models/root-store/root-store-context'
import { onReturn } from 'app/platform/lifecycle/app-return'
import { useStableCallback } from 'app/utils/use-stable-callback'
import { useTimer } from 'app/utils/use-timer'
import { useCallback, useEffect } from 'react'
import { type SearchKind, type SearchPill, searchKinds } from './discover-screen-context'

const TYPING_PAUSE_MILLIS = 500

/**
 * Searches for the text after typing and on the return key. Searching for the same text again keeps its results until
 * new ones arrive. On a change of pill and on a return to the page, it only runs searches that failed or were last made
 * for another text, since other pages search for people, too.
 */
export function useSearch(text: string, pill: SearchPill) {
  const { searches } = useStores().discoverStore
  const pause = useTimer()
  const search = async (isWanted: (kind: SearchKind) => boolean) => {
    if (!text) return
    const wanted = searchKinds.filter((kind) => (pill === 'ALL' || pill === kind) && isWanted(kind))
    const failures = await Promise.all(
      wanted.map(async (kind) => {
        const result = await searches[kind].search(text)
        // An empty list shows the failure itself.
        return result && !['ok', 'stale'].includes(result.kind) && searches[kind].found.length ? result : undefined
      }),
    )
    return failures.find(Boolean)
  }
  const searchMissing = useStableCallback(
    () => void search((kind) => searches[kind].text !== text || searches[kind].stateFor(text) === 'error'),
  )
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
      searchMissing()
      return onReturn(searchMissing)
    }, [searchMissing]),
  )
  return {
    searchNow,
    /** Call it on the key press, not after rendering, which would lengthen the pause on slow devices. */
    searchSoon: useCallback(() => pause.start(searchTyped, TYPING_PAUSE_MILLIS), [pause, searchTyped]),
  }
}
