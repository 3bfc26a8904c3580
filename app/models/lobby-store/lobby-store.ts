import type { LobbyRecord } from 'app/api/records/lobbies'
import { type Instance, types } from 'mobx-state-tree'
import { withEnvironment } from '../helpers/with-environment'
import { withRootStore } from '../helpers/with-root-store'

export const LobbyStoreModel = types
  .model('LobbyStore', {
    lobby: types.frozen<LobbyRecord | undefined>(),
    lobbyWidgetExpanded: false,
  })
  .extend(withEnvironment)
  .extend(withRootStore)
  .actions((self) => ({
    collapseLobbyWidget() {
      self.lobbyWidgetExpanded = false
    },
  }))

export interface LobbyStore extends Instance<typeof LobbyStoreModel> {}
