import { type Instance, types } from 'mobx-state-tree'
import { withEnvironment } from '../helpers/with-environment'
import { withRootStore } from '../helpers/with-root-store'

export const UserStatusStoreModel = types.model('UserStatusStore').extend(withEnvironment).extend(withRootStore)

export interface UserStatusStore extends Instance<typeof UserStatusStoreModel> {}
