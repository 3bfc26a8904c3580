import { useFocusEffect } from '@react-navigation/native'
import { useStores } from 'app/models/root-store/root-store-context'
import { onReturn } from 'app/platform/app-return'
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
  const search = (isWanted: (kind: SearchKind) => boolean) => {
    if (!text) return
    for (const kind of searchKinds)
      if ((pill === 'ALL' || pill === kind) && isWanted(kind)) void searches[kind].search(text)
  }
  const searchMissing = useEvent(() =>
    search((kind) => searches[kind].text !== text || searches[kind].stateFor(text) === 'error'),
  )
  const searchNow = useEvent(() => {
    pause.stop()
    search((kind) => searches[kind].text !== text || searches[kind].stateFor(text) !== 'pending')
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
    searchSoon: useCallback(() => pause.start(searchNow, TYPING_PAUSE_MILLIS), [pause, searchNow]),
  }
}
