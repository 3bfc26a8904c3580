import { useStores } from 'app/models/root-store/root-store-context'
import { useTimer } from 'app/utils/use-timer'
import { useState } from 'react'

const PAUSE_MILLIS = 300

/** Debounced user search. */
export function useUserSearch() {
  const { discoverStore } = useStores()
  const [text, setText] = useState('')
  const [state, setState] = useState<'searching' | 'done' | 'failed'>('done')
  const pause = useTimer()

  const search = async (wanted: string) => {
    const result = await discoverStore.searchUsers(wanted)
    if (result?.kind !== 'stale') setState(result?.kind === 'ok' ? 'done' : 'failed')
  }

  const change = (wanted: string) => {
    setText(wanted)
    setState(wanted ? 'searching' : 'done')
    if (wanted) pause.start(() => void search(wanted), PAUSE_MILLIS)
    else pause.stop()
  }
  const loadMore = () => void discoverStore.searchUsers(text, false)
  return { text, change, loadMore, isSearching: state === 'searching', hasFailed: state === 'failed' }
}
