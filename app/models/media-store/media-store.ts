import { type Instance, types } from 'mobx-state-tree'
import { withEnvironment } from '../helpers/with-environment'
import { withRootStore } from '../helpers/with-root-store'

export const MediaStoreModel = types
  .model('MediaStore')
  .extend(withEnvironment)
  .extend(withRootStore)
  .actions((self) => ({
    /** Whether a post can show what the address leads to. */
    validateExternalMediaUrl: (url: string) => self.environment.api.validateUserMediaExternalUrl(url),
  }))

export interface MediaStore extends Instance<typeof MediaStoreModel> {}
