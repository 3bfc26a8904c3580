import { type Instance, types } from 'mobx-state-tree'
import { withEnvironment } from '../helpers/with-environment'
import { withRootStore } from '../helpers/with-root-store'

export const GroupStoreModel = types.model('GroupStore').extend(withEnvironment).extend(withRootStore)

export interface GroupStore extends Instance<typeof GroupStoreModel> {}
