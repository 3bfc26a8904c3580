import type { Instance } from 'mobx-state-tree'
import { currentLobbyActions } from './current-lobby'
import { lobbyDetailActions } from './lobby-detail-actions'
import { LobbyStateModel } from './lobby-state'
import { lobbyViews } from './lobby-views'
import { membershipActions } from './membership-actions'
import { peopleActions } from './people-actions'
import { sheetActions } from './sheet-actions'

export const LobbyStoreModel = LobbyStateModel.views(lobbyViews)
  .actions(sheetActions)
  .actions(lobbyDetailActions)
  .actions(currentLobbyActions)
  .actions(membershipActions)
  .actions(peopleActions)
  .volatile(() => ({ userId: undefined as string | undefined }))
  .actions((self) => ({
    afterReturn: (): Promise<void> => self.getCurrentLobby(),
    afterUserSet(): Promise<void> {
      const { id } = self.rootStore.userStore
      if (id !== self.userId) self.clearUserData()
      self.userId = id
      return self.getCurrentLobby()
    },
  }))

export interface LobbyStore extends Instance<typeof LobbyStoreModel> {}
