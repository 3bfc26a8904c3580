import { type Instance, types } from 'mobx-state-tree'
import { withEnvironment } from '../helpers/with-environment'
import { withRootStore } from '../helpers/with-root-store'

export const MediaStoreModel = types.model('MediaStore').extend(withEnvironment).extend(withRootStore)

export interface MediaStore extends Instance<typeof MediaStoreModel> {}
