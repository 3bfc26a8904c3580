import { heapAddEventProperty } from 'app/platform/analytics'
import { getBundleLabel } from 'app/platform/bundle-update'
import { setCrashAttribute } from 'app/platform/crash-reports'
import { type Instance, types } from 'mobx-state-tree'
import { withEnvironment } from '../helpers/with-environment'
import { withRootStore } from '../helpers/with-root-store'

export const AdminStoreModel = types
  .model('AdminStore', {
    /** The administrator's own token while logged in as another user. */
    loginAsUserOriginalToken: '',
    loginAsUserOriginalUserId: '',
    selectedTestEventId: '',
    /** The home screen opens this test event once. */
    shouldNavigateToTestEvent: false,
    /** Id of the running over-the-air update; empty without one. */
    codePushLabel: '',
  })
  .extend(withEnvironment)
  .extend(withRootStore)
  .views((self) => ({
    get loggedInAsDifferentUser() {
      return self.loginAsUserOriginalToken !== ''
    },
    /** Saved, so that the administrator can return to their own account after a restart. */
    get snapshotForStorage() {
      const { loginAsUserOriginalToken, loginAsUserOriginalUserId, codePushLabel } = self
      return { loginAsUserOriginalToken, loginAsUserOriginalUserId, codePushLabel }
    },
  }))
  .actions((self) => ({
    setShouldNavigateToEvent(value: boolean) {
      self.shouldNavigateToTestEvent = value
    },
    async afterSetup(): Promise<void> {
      self.codePushLabel = getBundleLabel()
      const codePushLabel = self.codePushLabel || 'none'
      heapAddEventProperty({ codePushLabel })
      await setCrashAttribute('codePushLabel', codePushLabel)
    },
  }))

export interface AdminStore extends Instance<typeof AdminStoreModel> {}
