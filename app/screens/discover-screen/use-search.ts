import { useFocusEffect } from '@react-navigation/native'
import { useStores } from 'app/models/root-store/root-store-context'
import { onReturn } from 'app/platform/app-return'
import { useEvent } from 'app/utils/use-event'
import { useTimer } from 'app/utils/use-timer'
import { useCallback, useEffect } from 'react'
import { type SearchPill, searchKinds } from './discover-screen-context'

const TYPING_PAUSE_MILLIS = 500

/**
 * Searches for what was last searched for with another text: after typing, for another pill, and on return to the page,
 * as other pages search for people, too.
 */
export function useSearch(text: string, pill: SearchPill) {
  const { searches } = useStores().discoverStore
  const pause = useTimer()
  const search = useEvent(() => {
    if (!text) return
    for (const kind of searchKinds) {
      const isShown = pill === 'ALL' || pill === kind
      if (isShown && (searches[kind].text !== text || searches[kind].stateFor(text) === 'error'))
        void searches[kind].search(text)
    }
  })

  useEffect(() => {
    if (pill) search()
  }, [pill, search])
  useFocusEffect(
    useCallback(() => {
      search()
      return onReturn(search)
    }, [search]),
  )
  /** From the key on: on slow devices, drawing what was typed takes a part of the pause. */
  return useCallback(() => pause.start(search, TYPING_PAUSE_MILLIS), [pause, search])
}
