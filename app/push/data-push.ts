import type { RootStore } from 'app/models/root-store/root-store'
import type { PushMessage } from 'app/platform/push.types'

type Handler = (data: PushMessage['data'], rootStore: RootStore) => unknown

const refreshLobby: Handler = (_, { lobbyStore }) => lobbyStore.getCurrentLobby()

const handlers: Record<string, Handler | undefined> = {
  lobby_leave: refreshLobby,
  lobby_update: refreshLobby,
  async lobby_request_accept(_, { lobbyStore }) {
    await lobbyStore.getCurrentLobby()
    lobbyStore.openLobbyFromStore()
  },
  lfg_matchup_success(_, { lobbyStore }) {
    void lobbyStore.getCurrentLobby()
    lobbyStore.openLobbyFromStore()
  },
}

/** Messages that nobody sees: they bring a store up to date. */
export const handleDataPush = (data: PushMessage['data'], rootStore: RootStore) =>
  void handlers[data.data_push_type ?? '']?.(data, rootStore)
