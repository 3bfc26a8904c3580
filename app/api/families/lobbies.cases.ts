import type { Cases } from '../testing/cases'
import type { lobbies } from './lobbies'

export const lobbiesCases: Cases<typeof lobbies> = {
  createLobby: { asks: 'POST /lobby', gives: 'lobby' },
  getCurrentLobby: { asks: 'GET /lobby', gives: 'lobby' },
  updateLobby: {
    args: [{ lobbyId: 'lobbyId', name: 'name', isPrivate: true, requestToJoin: false }],
    asks: 'PATCH /lobby/lobbyId',
    sends: { name: 'name', is_private: true, request_to_join: false },
    gives: 'lobby',
  },
  leaveLobby: { asks: 'POST /lobby/leave' },
  joinOpenLobby: { args: ['lobbyId'], asks: 'POST /lobby/lobbyId/join' },
  joinLobbyRequest: { args: ['lobbyId'], asks: 'POST /lobby/lobbyId/join-request' },
  requestLobby: {
    args: [{ userIds: ['a', 'b'], gameId: 'gameId' }],
    asks: 'POST /lobby-request',
    sends: { userIds: ['a', 'b'], game_id: 'gameId' },
  },
  sendInvitationToGame: {
    args: ['gameId', 'userId'],
    asks: 'POST /lobby-request',
    sends: { userIds: ['userId'], game_id: 'gameId' },
  },
  acceptLobbyRequest: { args: ['lobbyRequestId'], asks: 'POST /lobby-request/lobbyRequestId/accept' },
  declineLobbyRequest: { args: ['lobbyRequestId'], asks: 'POST /lobby-request/lobbyRequestId/decline' },
  cancelLobbyRequest: { args: ['lobbyRequestId'], asks: 'DELETE /lobby-request/lobbyRequestId' },
  fetchLobbyRequests: { asks: 'GET /lobby-request-sent', gives: 'lobbyRequests' },
  kickUserFromLobby: { args: ['userId'], asks: 'POST /lobby-users/userId/kick' },
  endorseUser: { args: ['userId', 'endorsementType'], asks: 'POST /user-endorsements/userId/endorsementType' },
  fetchLobbyMatchHistory: { asks: 'GET /lobby/match-history', gives: 'matchHistory' },
  fetchLobbyGames: { asks: 'GET /lobby/games', gives: 'games' },
}
