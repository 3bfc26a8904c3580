import type { Api } from 'app/api/api'
import type { EndorsementType, LobbySettings } from 'app/api/records/lobbies'
import { isNotFound, type Result } from 'app/api/result'
import { failedToRejoinVoiceAlert } from 'app/utils/situation-alerts'
import { when } from 'mobx'
import { cast, flow, type SnapshotIn } from 'mobx-state-tree'
import { type Flow, orSignOut, outdate, type Stale } from '../helpers/ask'
import { change } from '../helpers/change'
import type { LobbyRequestModel, LobbyUserModel } from './lobby'
import type { currentLobbyActions, lobbyDetailActions, refreshActions } from './lobby-refresh'
import type { LobbyState } from './lobby-state'

type Self = LobbyState &
  ReturnType<typeof lobbyDetailActions> &
  ReturnType<typeof currentLobbyActions> &
  ReturnType<typeof refreshActions>
/** The result, for the screen's `tellFailure`. */
type Answer = Flow<Result | Stale>

/** After a join: the timeout for loading the lobby, retries included. */
const LONGEST_ENTRY = 15_000

/** For a change that the user's lobby shows. */
const changeLobby = <R extends Result>(self: Self, call: (api: Api) => Promise<R>, isMade: () => boolean) =>
  change(self, call, async () => {
    await self.getCurrentLobby()
    return isMade()
  })

/** Joining and leaving a lobby. */
export const membershipActions = (self: Self) => ({
  createLobby: flow(function* (): Answer {
    const formerId = self.lobby?.id
    self.creatingLobby = true
    const result = yield* changeLobby(
      self,
      (api) => api.createLobby(),
      () => !!self.lobby && self.lobby.id !== formerId,
    )
    if ('lobby' in result) {
      outdate(self, 'lobby')
      if (!self.showLobby(result.lobby)) yield self.getCurrentLobby()
    }
    if (result.kind === 'stale') return result
    if (result.kind === 'ok') void self.rootStore.directMessageStore.getAllDMContexts()
    self.creatingLobby = false
    return result
  }),

  /** "ok" once the lobby can be shown. */
  joinOpenLobby: flow(function* (lobbyId: string): Answer {
    const result = yield* changeLobby(
      self,
      (api) => api.joinOpenLobby(lobbyId),
      () => self.lobby?.id === lobbyId,
    )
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
  joinLobbyRequest: flow(function* (lobbyId: string): Answer {
    return yield* orSignOut(
      self,
      change(self, (api) => api.joinLobbyRequest(lobbyId), 'repeat'),
    )
  }),

  /** Its id, also the key of the call, may still be loading, or its request has failed: then it is "". */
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
    const result = yield* orSignOut(
      self,
      change(self, (api) => api.leaveLobby(), 'delete'),
    )
    if (result.kind === 'ok') self.dropLobby()
    return result
  }),
  /** Removed by the leader; the server knows already. */
  handleKickedFromLobby() {
    self.dropLobby()
  },

  /** Refused where the user no longer leads the lobby: it is read anew then. */
  updateLobby: flow(function* (settings: LobbySettings): Answer {
    const result = yield* change(self, (api) => api.updateLobby(withNumbers(settings)), 'repeat')
    if (isNotFound(result)) yield self.getCurrentLobby()
    if (result.kind !== 'ok' || self.lobby?.id !== settings.lobbyId) return result
    const { name, displayName, is_private, request_to_join, members_can_invite } = result.lobby
    Object.assign(self.lobby, { name, displayName, is_private, request_to_join, members_can_invite })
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
    const result = yield* change(self, (api) => api.requestLobby(invitation), 'repeat')
    if (result.kind === 'ok') void self.rootStore.directMessageStore.getAllDMContexts()
    return result
  }),

  acceptLobbyRequest: flow(function* (lobbyRequestId: string): Answer {
    const formerId = self.lobby?.id
    const size = self.lobby?.lobbyUsers.length ?? 0
    // The user has come into another lobby, or somebody into the user's.
    const isMade = () => !!self.lobby && (self.lobby.id !== formerId || self.lobby.lobbyUsers.length > size)
    const result = yield* orSignOut(
      self,
      changeLobby(self, (api) => api.acceptLobbyRequest(lobbyRequestId), isMade),
    )
    if (result.kind !== 'ok') return result
    void self.getCurrentLobby()
    void self.rootStore.directMessageStore.getAllDMContexts()
    return result
  }),

  declineLobbyRequest: flow(function* (lobbyRequestId: string): Answer {
    return yield* orSignOut(
      self,
      change(self, (api) => api.declineLobbyRequest(lobbyRequestId), 'delete'),
    )
  }),

  cancelLobbyRequest: flow(function* (lobbyRequestId: string): Answer {
    const result = yield* change(self, (api) => api.cancelLobbyRequest(lobbyRequestId), 'delete')
    const request = self.lobbyRequests.find((one) => one.lobby_request_id === lobbyRequestId)
    if (result.kind === 'ok' && request) self.lobbyRequests.remove(request)
    return result
  }),

  kickUserFromLobby: flow(function* (userId: string): Answer {
    const result = yield* change(self, (api) => api.kickUserFromLobby(userId), 'delete')
    if (result.kind === 'ok' && self.isInVoice) self.rootStore.voiceStore.kickOtherUser(userId)
    yield self.getCurrentLobby()
    // A race: the member may have left in the same moment.
    const isGone = !self.lobby?.lobbyUsers.some(({ user_id }) => user_id === userId)
    return isGone && result.kind !== 'stale' ? { kind: 'ok' } : result
  }),

  endorseUser: flow(function* (userId: string, type: EndorsementType): Answer {
    return yield* change(self, (api) => api.endorseUser(userId, type), 'repeat')
  }),
})
