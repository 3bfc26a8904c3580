import type { Cases } from '../testing/cases'
import type { account } from './account'

const photo = 'data:image/png;base64,AA=='

export const accountCases: Cases<typeof account> = {
  getUser: [
    { asks: 'GET /users/me', gives: 'user' },
    { asks: 'GET /users/me', reply: [], gives: { kind: 'bad-data' } },
  ],
  updateUserProfile: [
    {
      args: ['username', 'firstName', 'lastName', 5],
      asks: 'PATCH /users/me',
      sends: { username: 'username', first_name: 'firstName', last_name: 'lastName', birthday: 5 },
      gives: 'user',
    },
    { args: ['username'], asks: 'PATCH /users/me', sends: { username: 'username' }, gives: 'user' },
  ],
  uploadProfilePic: {
    args: [photo],
    asks: 'POST /upload-profile-pic',
    form: { image: 'image/jpeg' },
    reply: { url: 'x', size: 1 },
    gives: { url: 'x' },
  },
  deleteUser: {
    args: [{ user_id: 'userId', phone_number: '1', phone_country_code: '2', reason: 'r', reason_text: 't' }],
    asks: 'POST /users/userId/delete-user',
    sends: { user_id: 'userId', phone_number: '1', phone_country_code: '2', reason: 'r', reason_text: 't' },
  },
  saveUserFCMToken: {
    args: [{ fcm_token: 't', timezone_utc_offset: 60, permissions: {} }],
    asks: 'POST /users-fcm-token',
    sends: { fcm_token: 't', timezone_utc_offset: 60, permissions: {} },
  },
  deleteUserFCMToken: [
    { args: ['a b&c'], asks: 'DELETE /users-fcm-token?fcm_token=a%20b%26c' },
    { args: ['a', true], asks: 'DELETE /users-fcm-token?fcm_token=a&switching=true' },
  ],
  getUserPrivacy: { asks: 'GET /user-settings/user-privacy', gives: 'userPrivacy' },
  updateUserPrivacy: {
    args: [false],
    asks: 'PATCH /user-settings/user-privacy',
    sends: { settings: { 'user-profile-private': false } },
  },
  getUserSettingsForNamespace: { args: ['namespace'], asks: 'GET /user-settings/namespace', gives: 'settings' },
  updateUserSettingsForNamespace: {
    args: ['ui-flags', { seen: true }],
    asks: 'PATCH /user-settings/ui-flags',
    sends: { settings: { seen: true } },
    gives: 'settings',
  },
  submitFeedback: {
    args: [{ category: 'c', message: 'm' }],
    asks: 'POST /user-feedback',
    sends: { category: 'c', message: 'm' },
  },
  fetchExternalAccounts: { asks: 'GET /external-accounts', gives: 'accounts' },
  disconnectExternalAccount: { args: ['provider'], asks: 'DELETE /external-accounts/provider' },
  saveExternalAccountToken: {
    args: (serverUrl) => [`${serverUrl}/tokens?for=twitch`, { code: 'c' }],
    asks: 'POST /tokens?for=twitch',
    sends: { code: 'c' },
  },
  checkNewPolicyUpdate: { asks: 'GET /user-policy-update-accepts/new-policy-update', gives: 'policyUpdate' },
  acceptNewPolicy: {
    args: ['version'],
    asks: 'POST /user-policy-update-accepts/save-accept',
    sends: { version: 'version' },
  },
  getAppUpdateNotice: {
    asks: 'GET /app-update-notice',
    reply: { latestAppUpdateVersion: '2.0', id: 1 },
    gives: { latestAppUpdateVersion: '2.0' },
  },
  getUserAgeVerification: { asks: 'GET /user-age-verification', gives: 'data' },
  verifyAge: { args: ['birthday'], asks: 'POST /user-age-verification', sends: { birthday: 'birthday' } },
}
