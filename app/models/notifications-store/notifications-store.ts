import { type Instance, types } from 'mobx-state-tree'
import { withEnvironment } from '../helpers/with-environment'
import { withRootStore } from '../helpers/with-root-store'

export const NotificationStoreModel = types.model('NotificationsStore').extend(withEnvironment).extend(withRootStore)

export interface NotificationStore extends Instance<typeof NotificationStoreModel> {}
