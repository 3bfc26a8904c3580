import type { Instance } from 'mobx-state-tree'
import { membershipActions, peopleActions } from './lobby-actions'
import { currentLobbyActions, lobbyDetailActions, refreshActions } from './lobby-refresh'
import { LobbyStateModel } from './lobby-state'
import { lobbyViews } from './lobby-views'

export const LobbyStoreModel = LobbyStateModel.views(lobbyViews)
  .actions(lobbyDetailActions)
  .actions(currentLobbyActions)
  .actions(refreshActions)
  .actions(membershipActions)
  .actions(peopleActions)
  .volatile(() => ({ userId: undefined as string | undefined }))
  .actions((self) => ({
    afterUserSet(): Promise<void> {
      const { id } = self.rootStore.userStore
      // Not for the first user since the start: they may have joined a call before their account had loaded.
      if (self.userId && id !== self.userId) self.clearUserData()
      self.userId = id
      return self.getCurrentLobby()
    },
    afterReturn: (): Promise<void> => self.getCurrentLobby(),
  }))

export interface LobbyStore extends Instance<typeof LobbyStoreModel> {}
