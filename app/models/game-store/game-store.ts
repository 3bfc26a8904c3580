import { type Instance, types } from 'mobx-state-tree'
import { withEnvironment } from '../helpers/with-environment'
import { withRootStore } from '../helpers/with-root-store'

export const GameStoreModel = types.model('GameStore').extend(withEnvironment).extend(withRootStore)

export interface GameStore extends Instance<typeof GameStoreModel> {}
