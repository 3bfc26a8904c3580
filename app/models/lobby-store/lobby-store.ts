import type { DMUserRecord } from 'app/api/records/direct-messages'
import type { LobbyRecord } from 'app/api/records/lobbies'
import { type Instance, types } from 'mobx-state-tree'
import { withEnvironment } from '../helpers/with-environment'
import { withRootStore } from '../helpers/with-root-store'

export const LobbyStoreModel = types
  .model('LobbyStore', {
    lobby: types.frozen<LobbyRecord | undefined>(),
    lobbyWidgetExpanded: false,
    /** The lobby's conversation, also the key to its voice channel. */
    dmContextId: '',
    /** Who is in that channel, as far as the server knows. */
    voiceUsers: types.map(types.frozen<DMUserRecord>()),
  })
  .extend(withEnvironment)
  .extend(withRootStore)
  .views((self) => ({
    get othersInVoice(): boolean {
      return [...self.voiceUsers.keys()].some((userId) => userId !== self.rootStore.userStore.id)
    },
    get lobbyName() {
      return self.lobby?.name || self.lobby?.displayName || ''
    },
  }))
  .actions((self) => ({
    collapseLobbyWidget() {
      self.lobbyWidgetExpanded = false
    },
  }))

export interface LobbyStore extends Instance<typeof LobbyStoreModel> {}
