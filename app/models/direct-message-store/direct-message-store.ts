import { type Instance, types } from 'mobx-state-tree'
import { withEnvironment } from '../helpers/with-environment'
import { withRootStore } from '../helpers/with-root-store'

export const DirectMessageStoreModel = types.model('DirectMessageStore').extend(withEnvironment).extend(withRootStore)

export interface DirectMessageStore extends Instance<typeof DirectMessageStoreModel> {}
