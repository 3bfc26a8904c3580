import type { LobbyRecord } from 'app/api/records/lobbies'
import { applySnapshot, cast, flow } from 'mobx-state-tree'
import { askOrSignOut, type Flow } from '../helpers/ask'
import type { lobbyDetailActions } from './lobby-detail-actions'
import type { LobbyState } from './lobby-state'
import { notAmong } from './not-among'

/** Which lobby the user is in. */
export const currentLobbyActions = (self: LobbyState & ReturnType<typeof lobbyDetailActions>) => {
  /** Of a former lobby nothing stays but what the user has just asked for. */
  const change = () => {
    self.leaveLobbyVoice()
    const { creatingLobby, shouldOpenLobby, slideToLobbyDetailsScreen } = self
    applySnapshot(self, { creatingLobby, shouldOpenLobby, slideToLobbyDetailsScreen, lobbyWidgetExpanded: true })
  }

  const showLobby = (lobby: LobbyRecord) => {
    if (lobby.id !== self.lobby?.id) change()
    const matchHistory = self.lobby?.matchHistory?.slice()
    self.lobby = cast({ matchHistory, ...lobby })
    if (lobby.lead_user_id === self.rootStore.userStore.id) self.rootStore.voiceStore.endLeaderMutes()
    self.tempLobbyMembers.clear()
    self.tempLobbyRequests.replace(self.tempLobbyRequests.filter(notAmong(lobby.lobbyUsers)))
  }

  return {
    showLobby,

    /** Resolves as soon as the lobby itself is known. */
    getCurrentLobby: flow(function* (): Flow {
      const turn = ++self.asked
      const result = yield* askOrSignOut(self, (api) => api.getCurrentLobby())
      if (turn <= self.outdated) return
      if (result.kind === 'ok') {
        self.outdated = turn
        showLobby(result.lobby)
        void self.fetchLobbyMatchHistory()
        void self.fetchLobbyGames()
        void self.fetchLobbyRequests()
        void self.getLobbyDmContextId()
      } else if (result.kind === 'not-found' && !self.creatingLobby) {
        self.outdated = turn
        self.forgetLobby()
      }
    }),
  }
}
