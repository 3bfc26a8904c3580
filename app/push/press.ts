import type { RootStore } from 'app/models/root-store/root-store'
import { goToDMScreen } from 'app/navigators/go-to'
import type { PushMessage } from 'app/platform/push.types'
import { answerLobbyRequest } from './lobby-request'

type Data = PushMessage['data']

const handlers: Record<string, ((data: Data, rootStore: RootStore) => unknown) | undefined> = {
  lobby_request: answerLobbyRequest,
  lobby_request_accept: (_, { lobbyStore }) => lobbyStore.openLobbyFromStore(),
  lobby_join: (_, { lobbyStore }) => lobbyStore.openLobbyFromStore(),
}

/** Opens the page of a pressed notification. */
export function onPressNotification(data: Data, rootStore: RootStore) {
  if (data.object_type === 'direct-message-context') goToDMScreen(undefined, { dmContextId: data.object_id })
  else handlers[data.notification_type ?? '']?.(data, rootStore)
}
