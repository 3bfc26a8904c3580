import { useAutoRetry } from 'app/components/use-auto-retry'
import { useStores } from 'app/models/root-store/root-store-context'
import type { SearchKind } from './discover-screen-context'

/** The state of one kind of search. If it has failed, it runs again until it succeeds, and keeps its error meanwhile. */
export function useSearchState(kind: SearchKind, text: string) {
  const search = useStores().discoverStore.searches[kind]
  return useAutoRetry(search.stateFor(text), () => search.search(text))
}
