import type { RootStore } from 'app/models/root-store/root-store'
import type { PushMessage } from 'app/platform/push.types'

type Handler = (data: PushMessage['data'], rootStore: RootStore) => unknown

const refreshLobby: Handler = (_, { lobbyStore }) => lobbyStore.getCurrentLobby()
const openNewLobby: Handler = async (_, { lobbyStore }) => {
  await lobbyStore.getCurrentLobby()
  lobbyStore.openLobbyFromStore()
}

const handlers: Record<string, Handler | undefined> = {
  lobby_leave: refreshLobby,
  lobby_update: refreshLobby,
  lobby_request_accept: openNewLobby,
  lfg_matchup_success: openNewLobby,
}

/** Silent push messages that update a store. */
export const handleDataPush = (data: PushMessage['data'], rootStore: RootStore) =>
  void handlers[data.data_push_type ?? '']?.(data, rootStore)
