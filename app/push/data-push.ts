import type { RootStore } from 'app/models/root-store/root-store'
import type { PushMessage } from 'app/platform/push.types'

type Handler = (rootStore: RootStore) => unknown

const handlers: Record<string, Handler | undefined> = {
  lobby_leave: ({ lobbyStore }) => lobbyStore.getCurrentLobby(),
  lobby_update: ({ lobbyStore }) => lobbyStore.getCurrentLobby(),
  async lobby_request_accept({ lobbyStore }) {
    await lobbyStore.getCurrentLobby()
    lobbyStore.openLobbyFromStore()
  },
  lfg_matchup_success({ lobbyStore }) {
    void lobbyStore.getCurrentLobby()
    lobbyStore.openLobbyFromStore()
  },
}

/** Messages that nobody sees: they bring a store up to date. */
export const handleDataPush = ({ data_push_type = '' }: PushMessage['data'], rootStore: RootStore) =>
  void handlers[data_push_type]?.(rootStore)
