import type { LobbyStore } from 'app/models/lobby-store/lobby-store'

export interface Invitee {
  id: string
  username: string
  profilePicUrl: string | null
}

/** Opens a lobby first for who is in none. Whether the invitations went out. */
export async function sendInvites(lobbyStore: LobbyStore, people: Invitee[], gameId: string | null) {
  if (!lobbyStore.isInLobby && !(await lobbyStore.createLobby())) return false

  lobbyStore.setTempLobbyRequests(
    people.map(({ id, username, profilePicUrl }) => ({
      user_id: id,
      username,
      profilePicUrl,
      lobby_request_id: '',
      lobby_id: '',
    })),
  )
  const isSent = await lobbyStore.requestLobby({ userIds: people.map(({ id }) => id), gameId })
  if (!isSent) lobbyStore.setTempLobbyRequests([])
  void lobbyStore.getCurrentLobby() // a new lobby's conversation isn't known yet
  return isSent
}
