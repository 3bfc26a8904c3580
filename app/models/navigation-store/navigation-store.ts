import { type Instance, types } from 'mobx-state-tree'
import { withEnvironment } from '../helpers/with-environment'
import { withRootStore } from '../helpers/with-root-store'

export const NavigationStoreModel = types.model('NavigationStore').extend(withEnvironment).extend(withRootStore)

export interface NavigationStore extends Instance<typeof NavigationStoreModel> {}
