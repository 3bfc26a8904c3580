import { type Instance, types } from 'mobx-state-tree'
import { withEnvironment } from '../helpers/with-environment'
import { withRootStore } from '../helpers/with-root-store'

export const AdminStoreModel = types.model('AdminStore').extend(withEnvironment).extend(withRootStore)

export interface AdminStore extends Instance<typeof AdminStoreModel> {}
