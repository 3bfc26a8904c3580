import { type Instance, types } from 'mobx-state-tree'
import { withEnvironment } from '../helpers/with-environment'
import { withRootStore } from '../helpers/with-root-store'

export const DiscoverStoreModel = types.model('DiscoverStore').extend(withEnvironment).extend(withRootStore)

export interface DiscoverStore extends Instance<typeof DiscoverStoreModel> {}
