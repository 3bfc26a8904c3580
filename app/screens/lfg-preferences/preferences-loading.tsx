import { ListState } from 'app/design-system/components/molecules/list-state'
import { useStores } from 'app/models/root-store/root-store-context'
import { observer } from 'mobx-react-lite'

/** In place of preferences that aren't there yet. */
export const PreferencesLoading = observer(() => {
  const { gameStore } = useStores()
  const { currentGame, hasPreferencesError } = gameStore
  return (
    <ListState
      state={hasPreferencesError ? 'error' : 'pending'}
      onRetry={() => void gameStore.fetchGamePreferences(currentGame?.id ?? '')}
    />
  )
})
