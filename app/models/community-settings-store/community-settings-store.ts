import { type Instance, types } from 'mobx-state-tree'
import { withEnvironment } from '../helpers/with-environment'
import { withRootStore } from '../helpers/with-root-store'

export const CommunitySettingsStoreModel = types
  .model('CommunitySettingsStore')
  .extend(withEnvironment)
  .extend(withRootStore)

export interface CommunitySettingsStore extends Instance<typeof CommunitySettingsStoreModel> {}
