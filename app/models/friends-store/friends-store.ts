import { type Instance, types } from 'mobx-state-tree'
import { withEnvironment } from '../helpers/with-environment'
import { withRootStore } from '../helpers/with-root-store'

export const FriendsStoreModel = types.model('FriendsStore').extend(withEnvironment).extend(withRootStore)

export interface FriendsStore extends Instance<typeof FriendsStoreModel> {}
