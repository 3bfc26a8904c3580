import { type Instance, types } from 'mobx-state-tree'
import { withEnvironment } from '../helpers/with-environment'
import { withRootStore } from '../helpers/with-root-store'

export const GameConnectStoreModel = types.model('GameConnectStore').extend(withEnvironment).extend(withRootStore)

export interface GameConnectStore extends Instance<typeof GameConnectStoreModel> {}
