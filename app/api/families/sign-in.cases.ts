import type { Cases } from '../testing/cases'
import type { signIn } from './sign-in'

const signedIn = { user: { id: 'u' }, token: 't', firebaseToken: 'f' }

export const signInCases: Cases<typeof signIn> = {
  login: [
    {
      args: ['username', 'password'],
      asks: 'POST /login',
      sends: { username: 'username', password: 'password' },
      reply: { ...signedIn, id: 1 },
      gives: signedIn,
    },
    {
      args: ['username', 'password'],
      asks: 'POST /login',
      sends: { username: 'username', password: 'password' },
      reply: null,
      gives: { kind: 'bad-data' },
    },
  ],
  loginWithDiscordTokens: {
    args: ['token', 'refreshToken', 5],
    asks: 'POST /discord/token/login',
    sends: { token: 'token', refreshToken: 'refreshToken', expiresAt: 5 },
    reply: { ...signedIn, isNewUser: true, id: 1 },
    gives: { ...signedIn, isNewUser: true },
  },
  verifyPhoneNumber: {
    args: ['phoneNumber', 'phoneCountryCode'],
    asks: 'POST /users-verify-phone',
    sends: { phone_number: 'phoneNumber', phone_country_code: 'phoneCountryCode' },
  },
  checkPhoneCode: { args: ['code'], asks: 'POST /users-verify-phone-code', sends: { code: 'code' } },
  registerWithPhone: {
    args: ['phone', 'country', { model: 'm' }],
    asks: 'POST /register-with-phone',
    sends: { phone_number: 'phone', phone_country_code: 'country', deviceInfo: { model: 'm' } },
    reply: { id: 'i', phone: 'p', code: '1' },
    gives: { id: 'i', phone: 'p' },
  },
  verifyRegistrationTempUserPhoneCode: [
    {
      args: ['id', 'code'],
      asks: 'POST /registration-temp-users/id/verify-phone-code',
      sends: { code: 'code' },
      reply: { ...signedIn, isTempRegistrationUser: false },
      gives: signedIn,
    },
    {
      args: ['id', 'code'],
      asks: 'POST /registration-temp-users/id/verify-phone-code',
      sends: { code: 'code' },
      reply: { ...signedIn, isTempRegistrationUser: true },
      gives: { isTempRegistrationUser: true },
    },
  ],
  resendRegistrationTempUserPhoneCode: {
    args: ['registrationTempUserId'],
    asks: 'POST /registration-temp-users/registrationTempUserId/resend-phone-code',
  },
  updateRegistrationTempUserInfo: {
    args: ['registrationTempUserId', 'code', 'username'],
    asks: 'POST /registration-temp-users/registrationTempUserId/info',
    sends: { code: 'code', username: 'username' },
  },
  createUserFromRegistrationTempUser: {
    args: ['id', 'code', 'link'],
    asks: 'POST /registration-temp-users/id/create-user',
    sends: { code: 'code', dynamicLink: 'link' },
    reply: { ...signedIn, id: 1 },
    gives: signedIn,
  },
  startPasswordlessLogin: {
    args: ['phone', 'country', { model: 'm' }],
    asks: 'POST /login-passwordless',
    sends: { phone_number: 'phone', phone_country_code: 'country', deviceInfo: { model: 'm' } },
    reply: { id: 'i', phone: 'p', code: '1' },
    gives: { id: 'i', phone: 'p' },
  },
  passwordlessLoginWithCode: [
    {
      args: ['id', 'code'],
      asks: 'POST /login-passwordless/id/code',
      sends: { code: 'code' },
      reply: { ...signedIn, isTempRegistrationUser: false },
      gives: signedIn,
    },
    {
      args: ['id', 'code'],
      asks: 'POST /login-passwordless/id/code',
      sends: { code: 'code' },
      reply: { ...signedIn, isTempRegistrationUser: true },
      gives: { isTempRegistrationUser: true },
    },
  ],
  resendLoginCode: { args: ['loginId'], asks: 'POST /login-passwordless/loginId/resend-phone-code' },
  checkUserAppAccess: { asks: 'GET /user-app-access' },
  verifyEmail: { args: ['email'], asks: 'POST /user-app-access/email', sends: { email: 'email' } },
  verifyCode: { args: ['code'], asks: 'POST /user-app-access/email-code', sends: { code: 'code' } },
}
