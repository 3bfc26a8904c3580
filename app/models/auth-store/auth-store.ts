import { type Instance, types } from 'mobx-state-tree'
import { withEnvironment } from '../helpers/with-environment'
import { withRootStore } from '../helpers/with-root-store'

export const AuthStoreModel = types.model('AuthStore').extend(withEnvironment).extend(withRootStore)

export interface AuthStore extends Instance<typeof AuthStoreModel> {}
