import { type Instance, types } from 'mobx-state-tree'
import { withEnvironment } from '../helpers/with-environment'
import { withRootStore } from '../helpers/with-root-store'

export const CallbackStoreModel = types.model('CallbackStore').extend(withEnvironment).extend(withRootStore)

export interface CallbackStore extends Instance<typeof CallbackStoreModel> {}
