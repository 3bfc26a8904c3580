import type { EndorsementType } from 'app/api/records/lobbies'
import type { Result } from 'app/api/result'
import { cast, flow, type SnapshotIn } from 'mobx-state-tree'
import { ask, askOrSignOut, type Flow, type Stale } from '../helpers/ask'
import type { currentLobbyActions } from './current-lobby'
import type { LobbyRequestModel, LobbyUserModel } from './lobby'
import type { LobbyState } from './lobby-state'

type Self = LobbyState & ReturnType<typeof currentLobbyActions>

/** What goes on between the people of a lobby. */
export const peopleActions = (self: Self) => ({
  setTempLobbyMembers(people: SnapshotIn<typeof LobbyUserModel>[]) {
    self.tempLobbyMembers = cast(people)
  },
  /** Those who are being invited stand in the sheet at once. */
  setTempLobbyRequests(people: SnapshotIn<typeof LobbyRequestModel>[]) {
    self.tempLobbyRequests = cast(people)
  },

  /** Invites people to the user's lobby, maybe for one game. */
  requestLobby: flow(function* (invitation: { userIds: string[]; gameId?: string | null }): Flow<Result | Stale> {
    const result = yield* ask(self, (api) => api.requestLobby(invitation))
    if (result.kind === 'ok') void self.rootStore.directMessageStore.getAllDMContexts()
    return result
  }),

  acceptLobbyRequest: flow(function* (lobbyRequestId: string): Flow<Result | Stale> {
    const result = yield* askOrSignOut(self, (api) => api.acceptLobbyRequest(lobbyRequestId))
    if (result.kind !== 'ok') return result
    void self.getCurrentLobby()
    void self.rootStore.directMessageStore.getAllDMContexts()
    return result
  }),

  declineLobbyRequest: flow(function* (lobbyRequestId: string): Flow<Result | Stale> {
    return yield* askOrSignOut(self, (api) => api.declineLobbyRequest(lobbyRequestId))
  }),

  cancelLobbyRequest: flow(function* (lobbyRequestId: string): Flow<Result | Stale> {
    const result = yield* ask(self, (api) => api.cancelLobbyRequest(lobbyRequestId))
    if (result.kind !== 'ok') return result
    const request = self.lobbyRequests.find((one) => one.lobby_request_id === lobbyRequestId)
    if (request) self.lobbyRequests.remove(request)
    return result
  }),

  kickUserFromLobby: flow(function* (userId: string): Flow<Result | Stale> {
    const result = yield* ask(self, (api) => api.kickUserFromLobby(userId))
    if (result.kind === 'ok' && self.isInVoice) self.rootStore.voiceStore.kickOtherUser(userId)
    yield self.getCurrentLobby()
    if (result.kind === 'ok' || result.kind === 'stale') return result
    const isMember = self.lobby?.lobbyUsers.some(({ user_id }) => user_id === userId)
    return isMember ? result : { kind: 'ok' } // who left in the same moment is gone as well
  }),

  endorseUser: flow(function* (userId: string, type: EndorsementType): Flow<Result | Stale> {
    return yield* ask(self, (api) => api.endorseUser(userId, type))
  }),
})
