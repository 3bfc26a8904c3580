import { type Instance, types } from 'mobx-state-tree'
import { withEnvironment } from '../helpers/with-environment'
import { withRootStore } from '../helpers/with-root-store'

export const CommunityStoreModel = types.model('CommunityStore').extend(withEnvironment).extend(withRootStore)

export interface CommunityStore extends Instance<typeof CommunityStoreModel> {}
