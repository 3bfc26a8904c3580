import type { DMUserRecord } from 'app/api/records/direct-messages'
import { applySnapshot, type Instance, types } from 'mobx-state-tree'
import { invalidate } from '../helpers/call-api'
import { setters } from '../helpers/setters'
import { withEnvironment } from '../helpers/with-environment'
import { withRootStore } from '../helpers/with-root-store'
import { LobbyModel, LobbyRequestModel, LobbyUserModel } from './lobby'

/** The pages of the lobby sheet. */
const LOBBY_DETAILS_SCREENS = [
  'main',
  'member-details',
  'invited-member-details',
  'direct-message',
  'invite-friends',
] as const
type LobbyDetailsScreen = (typeof LOBBY_DETAILS_SCREENS)[number]

/** The signed-in user's lobby and its details, shared by all parts of the lobby store. */
export const LobbyStateModel = types
  .model('LobbyStore', {
    lobby: types.maybe(LobbyModel),
    creatingLobby: false,
    /** The user's pending invitations to this lobby. */
    lobbyRequests: types.array(LobbyRequestModel),
    /** Optimistic entries, shown until the server lists them. */
    tempLobbyMembers: types.array(LobbyUserModel),
    tempLobbyRequests: types.array(LobbyRequestModel),
    /** Game ids. */
    lobbyGames: types.array(types.string),
    /** The lobby's conversation, also the key of its voice channel. */
    dmContextId: '',
    /** The members in that channel, according to the server. */
    voiceUsers: types.map(types.frozen<DMUserRecord>()),
    /** Opens the lobby sheet from any page. */
    shouldOpenLobby: false,
    /** The sheet's initial page. */
    slideToLobbyDetailsScreen: types.maybe(types.enumeration<LobbyDetailsScreen>([...LOBBY_DETAILS_SCREENS])),
    lobbyWidgetExpanded: false,
  })
  .volatile(() => ({
    /** Whether `lobby` is up to date: false before the first response and after a failed request. */
    isLobbyKnown: false,
  }))
  .extend(withEnvironment)
  .extend(withRootStore)
  .views((self) => ({
    /** Whether the user is in the lobby's own channel. */
    get isInVoice(): boolean {
      const { inVoice, dmContextId } = self.rootStore.voiceStore
      return inVoice && dmContextId === self.dmContextId
    },
  }))
  .actions((self) => ({
    /** Also cancels a pending join. */
    leaveLobbyVoice(): void {
      const { dmContextId, joiningContextId, leaveVoice } = self.rootStore.voiceStore
      if (self.dmContextId && [dmContextId, joiningContextId].includes(self.dmContextId)) leaveVoice()
    },
  }))
  .actions((self) => ({
    /** Leaves the lobby's call and removes its chat. */
    leaveConversation(): void {
      self.leaveLobbyVoice()
      self.rootStore.directMessageStore.removeContext(self.dmContextId)
    },
  }))
  .actions((self) => ({
    forgetLobby() {
      self.leaveConversation()
      applySnapshot(self, {})
    },
  }))
  .actions((self) => ({
    /** For a user who has left the lobby: pending responses become stale. */
    dropLobby() {
      invalidate(self, 'lobby')
      self.forgetLobby()
    },
  }))
  .actions((self) => ({
    clearUserData() {
      self.isLobbyKnown = false
      self.dropLobby()
    },
  }))
  .actions((self) => ({
    // Flags by which any page controls the lobby sheet and the floating card.
    ...setters(self, 'slideToLobbyDetailsScreen'),
    clearSlideToLobbyDetailsScreen() {
      self.slideToLobbyDetailsScreen = undefined
    },
    /** Callers may have waited for a server: after a sign-out, the next user's lobby must not open by itself. */
    openLobbyFromStore(): void {
      self.shouldOpenLobby = self.rootStore.userStore.isLoggedIn
    },
    clearShouldOpenLobby() {
      self.shouldOpenLobby = false
    },
    showLobbyDMs() {
      self.slideToLobbyDetailsScreen = 'direct-message' satisfies LobbyDetailsScreen
      self.shouldOpenLobby = true
    },
    expandLobbyWidget() {
      self.lobbyWidgetExpanded = true
    },
    collapseLobbyWidget() {
      self.lobbyWidgetExpanded = false
    },
  }))

export interface LobbyState extends Instance<typeof LobbyStateModel> {}
