import type { LobbyStore } from 'app/models/lobby-store/lobby-store'

export interface Invitee {
  id: string
  username: string
  profilePicUrl: string | null
  verified?: number | null
  /** Ids of the requested games that this friend plays. */
  games?: string[]
}

/** Creates a lobby first if the user has none. */
export async function sendInvites(lobbyStore: LobbyStore, people: Invitee[], gameId: string | null) {
  if (!lobbyStore.isInLobby) {
    const created = await lobbyStore.createLobby()
    if (created.kind !== 'ok') return created
  }

  lobbyStore.setTempLobbyRequests(
    people.map(({ id, username, profilePicUrl }) => ({
      user_id: id,
      username,
      profilePicUrl,
      lobby_request_id: '',
      lobby_id: '',
    })),
  )
  const result = await lobbyStore.requestLobby({ userIds: people.map(({ id }) => id), gameId })
  if (result.kind !== 'ok') lobbyStore.setTempLobbyRequests([])
  void lobbyStore.getCurrentLobby() // a new lobby has no conversation id yet
  return result
}
