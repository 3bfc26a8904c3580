import { type Instance, types } from 'mobx-state-tree'
import { withEnvironment } from '../helpers/with-environment'
import { withRootStore } from '../helpers/with-root-store'

export const BottomSheetStoreModel = types.model('BottomSheetStore').extend(withEnvironment).extend(withRootStore)

export interface BottomSheetStore extends Instance<typeof BottomSheetStoreModel> {}
