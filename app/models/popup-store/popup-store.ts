import { type Instance, types } from 'mobx-state-tree'
import { withEnvironment } from '../helpers/with-environment'
import { withRootStore } from '../helpers/with-root-store'

export const PopupStoreModel = types.model('PopupStore').extend(withEnvironment).extend(withRootStore)

export interface PopupStore extends Instance<typeof PopupStoreModel> {}
