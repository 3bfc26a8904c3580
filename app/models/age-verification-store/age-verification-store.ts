import { type Instance, types } from 'mobx-state-tree'
import { withEnvironment } from '../helpers/with-environment'
import { withRootStore } from '../helpers/with-root-store'

export const AgeVerificationStoreModel = types
  .model('AgeVerificationStore')
  .extend(withEnvironment)
  .extend(withRootStore)

export interface AgeVerificationStore extends Instance<typeof AgeVerificationStoreModel> {}
