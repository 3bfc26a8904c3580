import { useStores } from 'app/models/root-store/root-store-context'
import { useTimer } from 'app/utils/use-timer'
import { useState } from 'react'

const PAUSE_MILLIS = 300

/** Debounced user search. Call it in an observer. */
export function useUserSearch() {
  const { discoverStore } = useStores()
  const [text, setText] = useState('')
  const [failedText, setFailedText] = useState('')
  const pause = useTimer()

  const search = async (wanted: string) => {
    const result = await discoverStore.searchUsers(wanted)
    if (result?.kind !== 'stale') setFailedText(result?.kind === 'ok' ? '' : wanted)
  }

  const change = (wanted: string) => {
    setText(wanted)
    setFailedText('')
    if (wanted) pause.start(() => void search(wanted), PAUSE_MILLIS)
    else pause.stop()
  }
  const loadMore = () => void discoverStore.searchUsers(text, false)
  const hasFailed = Boolean(text) && failedText === text
  // Those found for another text aren't shown.
  const isSearching = !hasFailed && discoverStore.searchedText !== text
  return { text, change, loadMore, isSearching, hasFailed }
}
