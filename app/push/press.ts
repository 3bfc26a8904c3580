import type { RootStore } from 'app/models/root-store/root-store'
import type { PushMessage } from 'app/platform/push.types'
import { answerLobbyRequest } from './lobby-request'

type Data = PushMessage['data']

const handlers: Record<string, ((data: Data, rootStore: RootStore) => unknown) | undefined> = {
  lobby_request: answerLobbyRequest,
  lobby_request_accept: (_, { lobbyStore }) => lobbyStore.openLobbyFromStore(),
  lobby_join: (_, { lobbyStore }) => lobbyStore.openLobbyFromStore(),
}

/** Opens the page of a pressed notification. */
export const onPressNotification = (data: Data, rootStore: RootStore) =>
  void handlers[data.notification_type ?? '']?.(data, rootStore)
