import type {
  DeletionRequest,
  ExternalAccountRecord,
  PolicyUpdateRecord,
  PushRegistration,
  Settings,
  UserRecord,
} from 'app/api/records/account'
import { createImagePayload, form } from '../form'
import type { Http } from '../http'
import { path } from '../path'

const PRIVATE_PROFILE = 'user-profile-private'

const readUser = (user: UserRecord) => ({ user })

export const account = ({ get, post, patch, remove }: Http) => ({
  getUser: () => get('/users/me', readUser, { expects: 'record' }),
  updateUserProfile: (username?: string, firstName?: string, lastName?: string, birthday?: number) =>
    patch('/users/me', { username, first_name: firstName, last_name: lastName, birthday }, readUser, {
      expects: 'record',
    }),
  uploadProfilePic: (picturePath: string) =>
    post(
      '/upload-profile-pic',
      form({ image: createImagePayload(picturePath) }),
      ({ url }: { url: string }) => ({ url }),
      { expects: 'record' },
    ),
  deleteUser: (request: DeletionRequest) => post(path`/users/${request.user_id}/delete-user`, request),

  saveUserFCMToken: (registration: PushRegistration) => post('/users-fcm-token', registration),
  /**
   * Ends the session and, if an administrator is logged in as this user, the administrator's own. With `isSwitching`,
   * the administrator's own session stays open.
   */
  deleteUserFCMToken: (fcmToken: string, isSwitching = false) =>
    remove('/users-fcm-token', undefined, {
      params: { fcm_token: fcmToken, ...(isSwitching && { switching: true }) },
    }),

  getUserPrivacy: () =>
    get('/user-settings/user-privacy', (userPrivacy: { [PRIVATE_PROFILE]?: boolean }) => ({ userPrivacy })),
  updateUserPrivacy: (isPrivate: boolean) =>
    patch('/user-settings/user-privacy', { settings: { [PRIVATE_PROFILE]: isPrivate } }),
  getUserSettingsForNamespace: (namespace: string) =>
    get(path`/user-settings/${namespace}`, (settings: Settings) => ({ settings })),
  updateUserSettingsForNamespace: (namespace: string, changes: Settings) =>
    patch(path`/user-settings/${namespace}`, { settings: changes }, (settings: Settings) => ({ settings })),

  submitFeedback: (feedback: { category: string; message: string }, key?: string) =>
    post('/user-feedback', feedback, undefined, { key }),

  fetchExternalAccounts: () => get('/external-accounts', (accounts: ExternalAccountRecord[]) => ({ accounts })),
  disconnectExternalAccount: (provider: string) => remove(path`/external-accounts/${provider}`),
  saveExternalAccountToken: (url: string, tokens: Record<string, string>) =>
    post('', tokens, undefined, { absoluteUrl: url }),

  checkNewPolicyUpdate: () =>
    get('/user-policy-update-accepts/new-policy-update', (policyUpdate: PolicyUpdateRecord) => ({ policyUpdate })),
  acceptNewPolicy: (version: string) => post('/user-policy-update-accepts/save-accept', { version }),
  getAppUpdateNotice: () =>
    get('/app-update-notice', ({ latestAppUpdateVersion }: { latestAppUpdateVersion: string }) => ({
      latestAppUpdateVersion,
    })),

  getUserAgeVerification: () => get('/user-age-verification', (data: { status: string }) => ({ data })),
  verifyAge: (birthday: string) => post('/user-age-verification', { birthday }),
})
