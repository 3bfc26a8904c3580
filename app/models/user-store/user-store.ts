import { isUnanswered } from 'app/api/result'
import tempProfilePic from 'app/assets/temp-profile-pic.png'
import { wait } from 'app/utils/wait'
import { getSnapshot, type Instance } from 'mobx-state-tree'
import { accountActions } from './account-actions'
import { noticeActions } from './notice-actions'
import { profileActions } from './profile-actions'
import { UserSessionModel } from './user-session'

const ASK_AGAIN_AFTER = 10_000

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
    return kept
  },
}))
  .actions(profileActions)
  .actions(accountActions)
  .actions(noticeActions)
  .actions((self) => {
    /** All stores load their data after this request, so it is retried until it succeeds. */
    const refresh = async (): Promise<void> => {
      if (self.isLoggedIn && isUnanswered(await self.getUser())) void wait(ASK_AGAIN_AFTER).then(refresh)
    }
    return {
      /** Sets the saved token on the API client before the first request. */
      setAPIUserToken() {
        if (self.token) self.environment.api.setUserToken(self.token, 'user-store-after-setup')
      },
      async afterSetup(): Promise<void> {
        await refresh()
        void self.rootStore.authStore.checkForCodePush('user-store')
      },
      afterUserSet: () => self.checkPushNotificationPermission(),
    }
  })

export interface UserStore extends Instance<typeof UserStoreModel> {}
