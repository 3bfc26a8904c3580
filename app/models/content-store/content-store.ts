import { type Instance, types } from 'mobx-state-tree'
import { withEnvironment } from '../helpers/with-environment'
import { withRootStore } from '../helpers/with-root-store'

export const ContentStoreModel = types.model('ContentStore').extend(withEnvironment).extend(withRootStore)

export interface ContentStore extends Instance<typeof ContentStoreModel> {}
