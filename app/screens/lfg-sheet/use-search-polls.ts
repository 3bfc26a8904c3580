import { useStores } from 'app/models/root-store/root-store-context'
import { useEffect } from 'react'

const POLL_MILLIS = 5000

/** Keeps the user's search up to date while the component is mounted. */
export function useSearchPolls() {
  const { lfgStore } = useStores()
  useEffect(() => {
    void lfgStore.refreshCurrentLFGEvent()
    const timer = setInterval(() => void lfgStore.refreshCurrentLFGEvent(), POLL_MILLIS)
    return () => clearInterval(timer)
  }, [lfgStore])
}
