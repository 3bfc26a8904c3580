import { type Instance, types } from 'mobx-state-tree'
import { withEnvironment } from '../helpers/with-environment'
import { withRootStore } from '../helpers/with-root-store'

export const MentionsStoreModel = types.model('MentionsStore').extend(withEnvironment).extend(withRootStore)

export interface MentionsStore extends Instance<typeof MentionsStoreModel> {}
