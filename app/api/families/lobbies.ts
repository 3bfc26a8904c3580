import type { EndorsementType, LobbyRecord, LobbyRequestRecord, LobbySettings } from 'app/api/records/lobbies'
import type { UserMatchRecord } from 'app/api/records/match-stats'
import type { Http } from '../http'
import { path } from '../path'

const readLobby = (lobby: LobbyRecord) => ({ lobby })

export const lobbies = ({ get, post, patch, remove }: Http) => {
  const requestLobby = ({ userIds, gameId }: { userIds: string[]; gameId?: string | null }) =>
    post('/lobby-request', { userIds, game_id: gameId })

  return {
    createLobby: () => post('/lobby', undefined, readLobby),
    /** "not-found" when the user isn't in a lobby. */
    getCurrentLobby: () => get('/lobby', readLobby),
    updateLobby: ({ lobbyId, name, isPrivate, requestToJoin, membersCanInvite }: LobbySettings) =>
      patch(
        path`/lobby/${lobbyId}`,
        { name, is_private: isPrivate, request_to_join: requestToJoin, members_can_invite: membersCanInvite },
        readLobby,
      ),
    leaveLobby: () => post('/lobby/leave'),
    joinOpenLobby: (lobbyId: string) => post(path`/lobby/${lobbyId}/join`),
    joinLobbyRequest: (lobbyId: string) => post(path`/lobby/${lobbyId}/join-request`),

    requestLobby,
    sendInvitationToGame: (gameId: string, userId: string) => requestLobby({ userIds: [userId], gameId }),
    acceptLobbyRequest: (lobbyRequestId: string) => post(path`/lobby-request/${lobbyRequestId}/accept`),
    declineLobbyRequest: (lobbyRequestId: string) => post(path`/lobby-request/${lobbyRequestId}/decline`),
    cancelLobbyRequest: (lobbyRequestId: string) => remove(path`/lobby-request/${lobbyRequestId}`),
    fetchLobbyRequests: () => get('/lobby-request-sent', (lobbyRequests: LobbyRequestRecord[]) => ({ lobbyRequests })),

    kickUserFromLobby: (userId: string) => post(path`/lobby-users/${userId}/kick`),
    endorseUser: (userId: string, endorsementType: EndorsementType) =>
      post(path`/user-endorsements/${userId}/${endorsementType}`),
    fetchLobbyMatchHistory: () => get('/lobby/match-history', (matchHistory: UserMatchRecord[]) => ({ matchHistory })),
    fetchLobbyGames: () => get('/lobby/games', (games: string[]) => ({ games })),
  }
}
