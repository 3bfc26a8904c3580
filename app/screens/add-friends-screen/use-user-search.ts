import { useLoad } from 'app/components/use-load'
import { useStores } from 'app/models/root-store/root-store-context'
import { useTimer } from 'app/utils/use-timer'
import { useState } from 'react'

const PAUSE_MILLIS = 300

/** Whitespace alone starts no search. */
const isSearch = (text: string) => Boolean(text.trim())

/** Debounced user search. Call it in an observer. */
export function useUserSearch() {
  const { discoverStore } = useStores()
  const [text, setText] = useState('')
  const pause = useTimer()

  const change = (wanted: string) => {
    setText(wanted)
    const isRetry = wanted === text
    if (isSearch(wanted)) pause.start(() => void discoverStore.searchUsers(wanted), isRetry ? 0 : PAUSE_MILLIS)
    else pause.stop()
  }
  const loadMore = () => void discoverStore.searchUsers()
  const search = discoverStore.searches.PEOPLE
  const state = search.stateFor(text)
  const isAsked = isSearch(text)

  // On return, too: other pages also search for people, and a failed search may work now.
  useLoad(async () => {
    if (search.stateFor(text) !== 'done') change(text)
  })
  return { text, isAsked, change, loadMore, isSearching: state === 'pending', hasFailed: isAsked && state === 'error' }
}
