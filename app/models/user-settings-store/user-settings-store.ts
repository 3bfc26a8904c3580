import { type Instance, types } from 'mobx-state-tree'
import { withEnvironment } from '../helpers/with-environment'
import { withRootStore } from '../helpers/with-root-store'

export const UserSettingsStoreModel = types.model('UserSettingsStore').extend(withEnvironment).extend(withRootStore)

export interface UserSettingsStore extends Instance<typeof UserSettingsStoreModel> {}
