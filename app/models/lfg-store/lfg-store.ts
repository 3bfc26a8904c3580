import { type Instance, types } from 'mobx-state-tree'
import { withEnvironment } from '../helpers/with-environment'
import { withRootStore } from '../helpers/with-root-store'

export const LFGStoreModel = types.model('LFGStore').extend(withEnvironment).extend(withRootStore)

export interface LFGStore extends Instance<typeof LFGStoreModel> {}
