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
  const state = discoverStore.searches.PEOPLE.stateFor(text)
  const isAsked = isSearch(text)
  return { text, isAsked, change, loadMore, isSearching: state === 'pending', hasFailed: isAsked && state === 'error' }
}
