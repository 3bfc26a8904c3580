import { useAutoRetry } from 'app/components/use-auto-retry'
import { ListState } from 'app/design-system/components/molecules/list-state'
import { useStores } from 'app/models/root-store/root-store-context'
import { observer } from 'mobx-react-lite'

/** Shown until a game is selected and its preferences have loaded. */
export const PreferencesLoading = observer(() => {
  const { gameStore, lfgStore } = useStores()
  const { currentGame, hasPreferencesError } = gameStore
  // A running search selects its game.
  const hasGame = Boolean(currentGame ?? lfgStore.currentLFGEvent)
  const { state, retry } = useAutoRetry(hasPreferencesError ? 'error' : hasGame ? 'pending' : 'done', () =>
    gameStore.fetchGamePreferences(currentGame?.id ?? ''),
  )
  return <ListState tx="lookingForGroupScreen.mustSelectGame" state={state} onRetry={retry} />
})
