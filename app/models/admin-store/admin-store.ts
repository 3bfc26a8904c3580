import { type Instance, types } from 'mobx-state-tree'
import { withEnvironment } from '../helpers/with-environment'
import { withRootStore } from '../helpers/with-root-store'

export const AdminStoreModel = types
  .model('AdminStore', {
    /** The administrator's own token while logged in as somebody else. */
    loginAsUserOriginalToken: '',
    selectedTestEventId: '',
    /** Home opens the selected test event once. */
    shouldNavigateToTestEvent: false,
  })
  .extend(withEnvironment)
  .extend(withRootStore)
  .views((self) => ({
    get loggedInAsDifferentUser() {
      return self.loginAsUserOriginalToken !== ''
    },
  }))
  .actions((self) => ({
    setShouldNavigateToEvent(value: boolean) {
      self.shouldNavigateToTestEvent = value
    },
  }))

export interface AdminStore extends Instance<typeof AdminStoreModel> {}
