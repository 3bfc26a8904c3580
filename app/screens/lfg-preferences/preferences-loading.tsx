import { ListState } from 'app/design-system/components/molecules/list-state'
import { useStores } from 'app/models/root-store/root-store-context'
import { observer } from 'mobx-react-lite'

/** In place of preferences that aren't there yet. */
export const PreferencesLoading = observer(() => {
  const { gameStore, lfgStore } = useStores()
  const { currentGame, hasPreferencesError } = gameStore
  // A running search brings its game along.
  const hasGame = Boolean(currentGame ?? lfgStore.currentLFGEvent)
  return (
    <ListState
      tx="lookingForGroupScreen.mustSelectGame"
      state={hasPreferencesError ? 'error' : hasGame ? 'pending' : 'done'}
      onRetry={() => void gameStore.fetchGamePreferences(currentGame?.id ?? '')}
    />
  )
})
