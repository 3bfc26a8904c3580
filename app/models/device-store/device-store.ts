import { type Instance, types } from 'mobx-state-tree'
import { withEnvironment } from '../helpers/with-environment'
import { withRootStore } from '../helpers/with-root-store'

export const DeviceStoreModel = types.model('DeviceStore').extend(withEnvironment).extend(withRootStore)

export interface DeviceStore extends Instance<typeof DeviceStoreModel> {}
