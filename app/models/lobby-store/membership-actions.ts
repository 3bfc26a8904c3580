import type { LobbySettings } from 'app/api/records/lobbies'
import type { Result } from 'app/api/result'
import { flow } from 'mobx-state-tree'
import { ask, askOrSignOut, type Flow, type Stale } from '../helpers/ask'
import type { currentLobbyActions } from './current-lobby'
import type { LobbyState } from './lobby-state'

type Self = LobbyState & ReturnType<typeof currentLobbyActions>

/** Into a lobby and out of it. */
export const membershipActions = (self: Self) => ({
  createLobby: flow(function* (): Flow<Result | Stale> {
    self.creatingLobby = true
    const result = yield* ask(self, (api) => api.createLobby())
    if (result.kind === 'stale') return result
    if (result.kind === 'ok') {
      self.outdated = self.asked
      self.showLobby(result.lobby)
      void self.rootStore.directMessageStore.getAllDMContexts()
    }
    self.creatingLobby = false
    return result
  }),

  joinOpenLobby: flow(function* (lobbyId: string): Flow<Result | Stale> {
    const result = yield* ask(self, (api) => api.joinOpenLobby(lobbyId))
    if (result.kind !== 'ok') return result
    yield self.getCurrentLobby()
    void self.rootStore.directMessageStore.getAllDMContexts()
    return result
  }),

  /** Asks the leader of a private one. */
  joinLobbyRequest: flow(function* (lobbyId: string): Flow<Result | Stale> {
    return yield* askOrSignOut(self, (api) => api.joinLobbyRequest(lobbyId))
  }),

  leaveLobby: flow(function* (): Flow<Result | Stale> {
    const result = yield* askOrSignOut(self, (api) => api.leaveLobby())
    if (result.kind !== 'ok' && result.kind !== 'not-found') return result
    self.clearUserData()
    return { kind: 'ok' } // also for who was out already
  }),
  /** By the leader, who has told the server already. */
  handleKickedFromLobby() {
    self.clearUserData()
  },

  updateLobby: flow(function* (settings: LobbySettings) {
    const result = yield* ask(self, (api) => api.updateLobby(withNumbers(settings)))
    if (result.kind !== 'ok' || self.lobby?.id !== settings.lobbyId) return result
    const { name, is_private, request_to_join, members_can_invite } = result.lobby
    Object.assign(self.lobby, { name, is_private, request_to_join, members_can_invite })
    return result
  }),
})

const toNumber = (flag?: boolean | number) => (flag === undefined ? undefined : Number(flag))

const withNumbers = ({ isPrivate, requestToJoin, membersCanInvite, ...settings }: LobbySettings): LobbySettings => ({
  ...settings,
  isPrivate: toNumber(isPrivate),
  requestToJoin: toNumber(requestToJoin),
  membersCanInvite: toNumber(membersCanInvite),
})
