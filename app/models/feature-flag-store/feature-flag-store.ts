import { type Instance, types } from 'mobx-state-tree'
import { withEnvironment } from '../helpers/with-environment'
import { withRootStore } from '../helpers/with-root-store'

export const FeatureFlagStoreModel = types.model('FeatureFlagStore').extend(withEnvironment).extend(withRootStore)

export interface FeatureFlagStore extends Instance<typeof FeatureFlagStoreModel> {}
