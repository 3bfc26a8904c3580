import { isUnanswered } from 'app/api/result'
import tempProfilePic from 'app/assets/temp-profile-pic.png'
import { askPushWithoutWaiting } from 'app/platform/notifications/push'
import { getSnapshot, type Instance } from 'mobx-state-tree'
import { tellStores } from '../helpers/lifecycle'
import { retry } from '../helpers/retry'
import { accountActions } from './account-actions'
import { finishForgetting } from './forget-device'
import { noticeActions } from './notice-actions'
import { profileActions } from './profile-actions'
import { UserSessionModel } from './user-session'

/** The signed-in user and their account. */
export const UserStoreModel = UserSessionModel.views((self) => ({
  get getProfilePictureUri() {
    return self.profilePictureUrl ? { uri: self.profilePictureUrl } : tempProfilePic
  },
  get getUsername() {
    return self.username
  },
  get isAdminUser() {
    return self.admin
  },
  get snapshotForStorage() {
    // The picked picture is a temporary file.
    const { checkPhoneError, uploadProfilePictureUri, ...kept } = getSnapshot(self)
    // The user isn't let into the app yet: with a token, a restart would open Home.
    return self.isWaiting ? { ...kept, token: null } : kept
  },
}))
  .actions(profileActions)
  .actions(accountActions)
  .actions(noticeActions)
  .actions((self) => {
    const refresh = async () => !self.isLoggedIn || !isUnanswered(await self.getUser())
    return {
      /** Sets the saved token on the API client before the first request. */
      setAPIUserToken() {
        if (self.token) self.environment.api.setUserToken(self.token, 'user-store-after-setup')
      },
      async afterSetup(): Promise<void> {
        void finishForgetting()
        // All stores load their data after this request. If only this one fails, the rest must not wait for it.
        if (!(await refresh())) {
          tellStores(self.rootStore, 'afterReturn')
          void retry(self, 'user', refresh)
        }
        void self.rootStore.authStore.checkForCodePush('user-store')
      },
      afterUserSet(): Promise<void> {
        const saveAgain = () => void self.checkPushNotificationPermission(self.pushPermissions)
        return self.checkPushNotificationPermission(self.pushPermissions ?? askPushWithoutWaiting(saveAgain))
      },
    }
  })

export interface UserStore extends Instance<typeof UserStoreModel> {}
