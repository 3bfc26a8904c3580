import { useStores } from 'app/models/root-store/root-store-context'
import { usePolling } from 'app/utils/use-polling'

const POLL_MILLIS = 5000

/** Keeps a running search up to date. */
export const useSearchPolls = (isRunning: boolean) =>
  usePolling(useStores().lfgStore.refreshCurrentLFGEvent, POLL_MILLIS, isRunning)
