import type { EndorsementType, LobbySettings } from 'app/api/records/lobbies'
import { isNotFound, type Result } from 'app/api/result'
import { failedToRejoinVoiceAlert } from 'app/dialogs/situation-alerts'
import { when } from 'mobx'
import { cast, flow, type SnapshotIn } from 'mobx-state-tree'
import {
  callApi,
  callApiOrSignOut,
  type Flow,
  invalidate,
  okIfGone,
  okIfMade,
  orSignOut,
  type Stale,
  send,
} from '../helpers/call-api'
import type { LobbyRequestModel, LobbyUserModel } from './lobby'
import type { currentLobbyActions, lobbyDetailActions, refreshActions } from './lobby-refresh'
import type { LobbyState } from './lobby-state'

type Self = LobbyState &
  ReturnType<typeof lobbyDetailActions> &
  ReturnType<typeof currentLobbyActions> &
  ReturnType<typeof refreshActions>
/** The result, for the screen's `showFailure`. */
type Answer = Flow<Result | Stale>

/** After a join: the timeout for loading the lobby, retries included. */
const LONGEST_ENTRY = 15_000

/** Joining and leaving a lobby. */
export const membershipActions = (self: Self) => ({
  createLobby: flow(function* (): Answer {
    self.creatingLobby = true
    const result = yield* callApi(self, (api) => api.createLobby())
    if (result.kind === 'ok') {
      invalidate(self, 'lobby')
      if (!self.showLobby(result.lobby)) yield self.getCurrentLobby()
    }
    if (result.kind === 'stale') return result
    if (result.kind === 'ok') void self.rootStore.directMessageStore.getAllDMContexts()
    self.creatingLobby = false
    return result
  }),

  /** "ok" once the lobby can be shown. */
  joinOpenLobby: flow(function* (lobbyId: string): Answer {
    const joining = callApi(self, (api) => api.joinOpenLobby(lobbyId))
    const result = yield* okIfMade(self, joining, async () => {
      await self.getCurrentLobby()
      return self.lobby?.id === lobbyId
    })
    if (result.kind !== 'ok') return result
    void self.getCurrentLobby()
    void self.rootStore.directMessageStore.getAllDMContexts()
    const { userStore } = self.rootStore
    const { session } = userStore
    try {
      yield when(() => self.lobby?.id === lobbyId || userStore.session !== session, { timeout: LONGEST_ENTRY })
      return userStore.session === session ? result : { kind: 'stale' }
    } catch {
      return { kind: 'timeout' }
    }
  }),

  /** Sends a request to a private lobby's leader. */
  joinLobbyRequest: (lobbyId: string) => send(callApiOrSignOut(self, (api) => api.joinLobbyRequest(lobbyId))),

  /** Loads the conversation's id, also the key of the call, if it isn't known yet. Returns "" after a failure. */
  findConversation: flow(function* (): Flow<string> {
    if (!self.dmContextId) yield self.getLobbyDmContextId()
    return self.dmContextId
  }),
  joinLobbyVoice: flow(function* (): Flow {
    const { session } = self.rootStore.userStore
    if (!self.dmContextId) yield self.getLobbyDmContextId()
    if (self.dmContextId) yield self.rootStore.voiceStore.joinVoice(self.dmContextId)
    else if (self.lobby && self.rootStore.userStore.session === session) failedToRejoinVoiceAlert()
  }),

  leaveLobby: flow(function* (): Answer {
    const result = yield* orSignOut(self, okIfGone(callApi(self, (api) => api.leaveLobby())))
    if (result.kind === 'ok') self.dropLobby()
    return result
  }),
  /** Removed by the leader; the server knows already. */
  handleKickedFromLobby() {
    self.dropLobby()
  },

  /** If the user no longer leads the lobby, the server refuses and the lobby is reloaded. */
  updateLobby: flow(function* (settings: LobbySettings): Answer {
    const result = yield* callApi(self, (api) => api.updateLobby(withNumbers(settings)))
    if (isNotFound(result)) yield self.getCurrentLobby()
    if (result.kind !== 'ok' || self.lobby?.id !== settings.lobbyId) return result
    const { name, displayName, is_private, request_to_join, members_can_invite } = result.lobby
    Object.assign(self.lobby, { name, displayName, is_private, request_to_join, members_can_invite })
    invalidate(self, 'lobby')
    void self.getCurrentLobby()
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

/** Actions between the members of a lobby. */
export const peopleActions = (self: Self) => ({
  setTempLobbyMembers(people: SnapshotIn<typeof LobbyUserModel>[]) {
    self.tempLobbyMembers = cast(people)
  },
  /** Optimistic: invited users appear in the sheet at once. */
  setTempLobbyRequests(people: SnapshotIn<typeof LobbyRequestModel>[]) {
    self.tempLobbyRequests = cast(people)
  },

  /** Invites users to the lobby, optionally for a game. */
  requestLobby: flow(function* (invitation: { userIds: string[]; gameId?: string | null }): Answer {
    const result = yield* callApi(self, (api) => api.requestLobby(invitation))
    if (result.kind === 'ok') void self.rootStore.directMessageStore.getAllDMContexts()
    return result
  }),

  acceptLobbyRequest: flow(function* (lobbyRequestId: string): Answer {
    const formerId = self.lobby?.id
    const size = self.lobby?.lobbyUsers.length ?? 0
    const accepting = callApi(self, (api) => api.acceptLobbyRequest(lobbyRequestId))
    /** The user has joined another lobby, or somebody has joined theirs. */
    const isMade = async () => {
      await self.getCurrentLobby()
      return !!self.lobby && (self.lobby.id !== formerId || self.lobby.lobbyUsers.length > size)
    }
    const result = yield* orSignOut(self, okIfMade(self, accepting, isMade))
    if (result.kind !== 'ok') return result
    void self.getCurrentLobby()
    void self.rootStore.directMessageStore.getAllDMContexts()
    return result
  }),

  declineLobbyRequest: (lobbyRequestId: string) =>
    send(orSignOut(self, okIfGone(callApi(self, (api) => api.declineLobbyRequest(lobbyRequestId))))),

  cancelLobbyRequest: flow(function* (lobbyRequestId: string): Answer {
    const result = yield* okIfGone(callApi(self, (api) => api.cancelLobbyRequest(lobbyRequestId)))
    if (result.kind !== 'ok') return result
    const request = self.lobbyRequests.find((one) => one.lobby_request_id === lobbyRequestId)
    if (request) self.lobbyRequests.remove(request)
    invalidate(self, 'requests')
    void self.fetchLobbyRequests()
    return result
  }),

  kickUserFromLobby: flow(function* (userId: string): Answer {
    const result = yield* okIfGone(callApi(self, (api) => api.kickUserFromLobby(userId)))
    if (result.kind === 'ok' && self.isInVoice) self.rootStore.voiceStore.kickOtherUser(userId)
    yield self.getCurrentLobby()
    // A race: the member may have left in the same moment.
    const isGone = !self.lobby?.lobbyUsers.some(({ user_id }) => user_id === userId)
    return isGone && result.kind !== 'stale' ? { kind: 'ok' } : result
  }),

  endorseUser: (userId: string, type: EndorsementType) => send(callApi(self, (api) => api.endorseUser(userId, type))),
})
