import { generalErrorAlert } from 'app/dialogs/alerts'
import { goToDMScreen } from 'app/go-to'
import { useStores } from 'app/models/root-store/root-store-context'
import type { RouteParams } from 'app/navigators/routes'

/** Opens the chat of the user's lobby, waiting for its id if necessary. */
export function useLobbyChat(params?: Pick<RouteParams['dmScreen'], 'entryPoint'>) {
  const { lobbyStore, userStore } = useStores()
  return async () => {
    const dmContextId = await lobbyStore.findConversation()
    if (dmContextId) goToDMScreen(null, { dmContextId, ...params })
    else if (lobbyStore.lobby && userStore.isLoggedIn) generalErrorAlert()
  }
}
