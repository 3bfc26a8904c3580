import { type Instance, types } from 'mobx-state-tree'
import { withEnvironment } from '../helpers/with-environment'
import { withRootStore } from '../helpers/with-root-store'

export const GameVerificationStoreModel = types
  .model('GameVerificationStore')
  .extend(withEnvironment)
  .extend(withRootStore)

export interface GameVerificationStore extends Instance<typeof GameVerificationStoreModel> {}
