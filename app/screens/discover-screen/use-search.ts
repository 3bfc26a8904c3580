import { useFocusEffect } from '@react-navigation/native'
import { useStores } from 'app/models/root-store/root-store-context'
import { onReturn } from 'app/platform/lifecycle/app-return'
import { tellFailure } from 'app/utils/tell-failure'
import { useEvent } from 'app/utils/use-event'
import { useTimer } from 'app/utils/use-timer'
import { useCallback, useEffect } from 'react'
import { type SearchKind, type SearchPill, searchKinds } from './discover-screen-context'

const TYPING_PAUSE_MILLIS = 500

/**
 * Searches for the text: always after typing and on the return key, with the old results in place until the new ones are
 * there. For another pill, and on return to the page, only what was last searched for with another text, as other pages
 * search for people, too.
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
        // Where nothing was found yet, the list says so itself.
        return result && !['ok', 'stale'].includes(result.kind) && searches[kind].found.length ? result : undefined
      }),
    )
    return failures.find(Boolean)
  }
  const searchMissing = useEvent(
    () => void search((kind) => searches[kind].text !== text || searches[kind].stateFor(text) === 'error'),
  )
  const searchAnew = () => search((kind) => searches[kind].text !== text || searches[kind].stateFor(text) !== 'pending')
  const searchTyped = useEvent(() => void searchAnew()) // an alert would get in the way of the next letter
  const searchNow = useEvent(async () => {
    pause.stop()
    tellFailure(await searchAnew())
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
    /** From the key on: on slow devices, drawing what was typed takes a part of the pause. */
    searchSoon: useCallback(() => pause.start(searchTyped, TYPING_PAUSE_MILLIS), [pause, searchTyped]),
  }
}
