import { type Instance, types } from 'mobx-state-tree'
import { withEnvironment } from '../helpers/with-environment'
import { withRootStore } from '../helpers/with-root-store'

export const UserStatsStoreModel = types.model('UserStatsStore').extend(withEnvironment).extend(withRootStore)

export interface UserStatsStore extends Instance<typeof UserStatsStoreModel> {}
