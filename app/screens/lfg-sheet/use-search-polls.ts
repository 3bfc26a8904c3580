import { useStores } from 'app/models/root-store/root-store-context'
import { useEffect } from 'react'

const POLL_MILLIS = 5000

/** Keeps a running search up to date. */
export function useSearchPolls(isRunning: boolean) {
  const { lfgStore } = useStores()
  useEffect(() => {
    if (!isRunning) return
    void lfgStore.refreshCurrentLFGEvent()
    const timer = setInterval(() => void lfgStore.refreshCurrentLFGEvent(), POLL_MILLIS)
    return () => clearInterval(timer)
  }, [lfgStore, isRunning])
}
