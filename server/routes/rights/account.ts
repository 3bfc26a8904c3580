import { CODE } from '../../world/people'
import { everybody, form, picture, type Right, signedIn, withAccount } from './right'

const phone = { phone_country_code: '1', phone_number: '2015550300' }
const answer = { code: CODE, username: 'newcomer' }

/** Signing in, one's own account and settings. */
export const account: Right[] = [
  ['GET /app-update-notice', everybody],
  ['POST /login', everybody, { username: 'owner', password: CODE }],
  ['POST /login', [], { username: 'owner', password: '000000' }],
  ['POST /login-passwordless', everybody, phone],
  ['POST /register-with-phone', everybody, phone],
  ['POST /login-passwordless/check/code', everybody, answer],
  ['POST /login-passwordless/check/code', [], { code: '000000' }],
  ['POST /login-passwordless/check/resend-phone-code', everybody],
  ['POST /registration-temp-users/check/verify-phone-code', everybody, answer],
  ['POST /registration-temp-users/check/resend-phone-code', everybody],
  ['POST /registration-temp-users/check/info', everybody, answer],
  ['POST /registration-temp-users/named-check/create-user', everybody, answer],

  ['GET /users/me', withAccount],
  ['PATCH /users/me', withAccount, { first_name: 'Me', last_name: 'Too', birthday: 0 }],
  ['PATCH /users/me', withAccount, { username: 'badminton' }],
  ['PATCH /users/me', [], { username: 'tolva_support' }],
  ['PATCH /users/me', [], { username: 'Adm1n2' }],
  ['POST /upload-profile-pic', withAccount, form({ image: picture })],
  ['POST /users/owner/delete-user', ['owner'], phone],
  ['POST /users-fcm-token', withAccount, { fcm_token: 'device' }],
  ['DELETE /users-fcm-token?fcm_token=device', withAccount],
  ['POST /users-verify-phone', ['owner'], phone], // nobody takes over another's number
  ['POST /users-verify-phone', [], { ...phone, phone_number: '2015550399' }], // nor an account from an open browser
  ['POST /users-verify-phone-code', [], { code: CODE }],
  ['GET /user-app-access', signedIn],
  ['POST /user-app-access/email', [], { email: 'me@elsewhere.example' }],
  ['POST /user-app-access/email-code', [], { code: CODE }],
  ['GET /external-accounts', withAccount],
  ['POST /external-accounts/twitch', [], { code: 'bGFya3NwdXI', state: 'somebody-elses' }],
  ['DELETE /external-accounts/twitch', withAccount],
  ['GET /user-age-verification', signedIn],
  ['POST /user-age-verification', signedIn, { birthday: '7/4/1990' }],
  ['GET /user-policy-update-accepts/new-policy-update', signedIn],
  ['POST /user-policy-update-accepts/save-accept', signedIn, { version: '1' }],
  ['POST /user-feedback', signedIn, { category: 'Lobbies', message: 'More maps' }],
  ['POST /metrics', signedIn, {}],
  ['POST /user-agora-uids', signedIn, {}],
  ['GET /user-settings/user-privacy', signedIn],
  ['PATCH /user-settings/user-privacy', signedIn, { settings: { 'user-profile-private': false } }],

  ['POST /admin/login-as/owner', []],
  ['GET /test-users', []],
  ['GET /test-events', []],
  ['GET /events/event/users', []],
]
