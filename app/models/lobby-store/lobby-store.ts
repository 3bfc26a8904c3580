import { type Instance, types } from 'mobx-state-tree'
import { withEnvironment } from '../helpers/with-environment'
import { withRootStore } from '../helpers/with-root-store'

export const LobbyStoreModel = types.model('LobbyStore').extend(withEnvironment).extend(withRootStore)

export interface LobbyStore extends Instance<typeof LobbyStoreModel> {}
