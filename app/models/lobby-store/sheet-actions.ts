import { setters } from '../helpers/setters'
import type { LobbyDetailsScreen, LobbyState } from './lobby-state'

/** What any page may ask of the lobby sheet and of the card that floats over the screens. */
export const sheetActions = (self: LobbyState) => ({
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
})
