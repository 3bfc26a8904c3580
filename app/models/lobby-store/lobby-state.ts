import type { DMUserRecord } from 'app/api/records/direct-messages'
import { applySnapshot, type Instance, types } from 'mobx-state-tree'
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
export type LobbyDetailsScreen = (typeof LOBBY_DETAILS_SCREENS)[number]

/** The signed-in user's lobby with all that is known about it, and what every part of the store needs to work on it. */
export const LobbyStateModel = types
  .model('LobbyStore', {
    lobby: types.maybe(LobbyModel),
    creatingLobby: false,
    /** Sent by the user and still pending. */
    lobbyRequests: types.array(LobbyRequestModel),
    /** Shown until the server lists them itself. */
    tempLobbyMembers: types.array(LobbyUserModel),
    tempLobbyRequests: types.array(LobbyRequestModel),
    /** Ids of games. */
    lobbyGames: types.array(types.string),
    /** The lobby's conversation, also the key to its voice channel. */
    dmContextId: '',
    /** Who is in that channel, as far as the server knows. */
    voiceUsers: types.map(types.frozen<DMUserRecord>()),
    /** Asks for the lobby sheet, wherever the user is. */
    shouldOpenLobby: false,
    /** Where the sheet opens. */
    slideToLobbyDetailsScreen: types.maybe(types.enumeration<LobbyDetailsScreen>([...LOBBY_DETAILS_SCREENS])),
    lobbyWidgetExpanded: false,
  })
  .volatile(() => ({
    /** Whether the user is in a lobby, and in which: false before the first answer and after a failed request. */
    isLobbyKnown: false,
    /** The server was asked that many times for the lobby … */
    asked: 0,
    /** … and up to this one the answers are outdated. */
    outdated: 0,
  }))
  .extend(withEnvironment)
  .extend(withRootStore)
  .views((self) => ({
    /** In the lobby's own channel. */
    get isInVoice(): boolean {
      const { inVoice, dmContextId } = self.rootStore.voiceStore
      return inVoice && dmContextId === self.dmContextId
    },
  }))
  .actions((self) => ({
    /** Also ends a join that is still under way. */
    leaveLobbyVoice(): void {
      const { dmContextId, joiningContextId, leaveVoice } = self.rootStore.voiceStore
      if (self.dmContextId && [dmContextId, joiningContextId].includes(self.dmContextId)) leaveVoice()
    },
  }))
  .actions((self) => ({
    forgetLobby() {
      self.leaveLobbyVoice()
      applySnapshot(self, {})
    },
  }))
  .actions((self) => ({
    /** The user is out of it: answers that are still under way are outdated. */
    dropLobby() {
      self.outdated = self.asked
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
    // What any page may ask of the lobby sheet and of the card that floats over the screens.
    ...setters(self, 'slideToLobbyDetailsScreen'),
    clearSlideToLobbyDetailsScreen() {
      self.slideToLobbyDetailsScreen = undefined
    },
    openLobbyFromStore() {
      self.shouldOpenLobby = true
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
