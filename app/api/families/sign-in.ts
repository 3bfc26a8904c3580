import type { DeviceInfo, SignedIn } from 'app/api/records/account'
import type { Http } from '../http'
import { path } from '../path'

/** A response without a user is no sign-in: throwing makes it "bad-data". */
export function readSignedIn({ user, token, firebaseToken }: SignedIn) {
  if (!user) throw new Error('no user')
  return { user, token, firebaseToken }
}

export type CodeAnswer = SignedIn | { isTempRegistrationUser: true }

/** For a number without an account, the rest of the response is ignored. */
const readCodeAnswer = (body: SignedIn & { isTempRegistrationUser?: boolean }): CodeAnswer =>
  body.isTempRegistrationUser ? { isTempRegistrationUser: true } : readSignedIn(body)

const readAttempt = ({ id, phone }: { id: string; phone: string }) => ({ id, phone })

export const signIn = ({ get, post, setToken, deleteToken }: Http) => ({
  login: async (username: string, password: string) => {
    deleteToken() // a previous user's must not be sent along
    const result = await post('/login', { username, password }, readSignedIn, { expects: 'record' })
    if (result.kind === 'ok') setToken(result.token, 'api-login')
    return result
  },
  loginWithDiscordTokens: (token: string, refreshToken: string, expiresAt: number | string) =>
    post(
      '/discord/token/login',
      { token, refreshToken, expiresAt },
      ({ isNewUser, ...body }: SignedIn & { isNewUser: boolean }) => ({ ...readSignedIn(body), isNewUser }),
    ),
  verifyPhoneNumber: (phoneNumber: string, phoneCountryCode: string) =>
    post('/users-verify-phone', { phone_number: phoneNumber, phone_country_code: phoneCountryCode }),
  checkPhoneCode: (code: string) => post('/users-verify-phone-code', { code }),

  registerWithPhone: (phoneNumber: string, phoneCountryCode: string, deviceInfo: DeviceInfo) =>
    post(
      '/register-with-phone',
      { phone_number: phoneNumber, phone_country_code: phoneCountryCode, deviceInfo },
      readAttempt,
    ),
  verifyRegistrationTempUserPhoneCode: (registrationTempUserId: string, code: string) =>
    post(path`/registration-temp-users/${registrationTempUserId}/verify-phone-code`, { code }, readCodeAnswer),
  resendRegistrationTempUserPhoneCode: (registrationTempUserId: string) =>
    post(path`/registration-temp-users/${registrationTempUserId}/resend-phone-code`),
  updateRegistrationTempUserInfo: (registrationTempUserId: string, code: string, username: string) =>
    post(path`/registration-temp-users/${registrationTempUserId}/info`, { code, username }),
  createUserFromRegistrationTempUser: (registrationTempUserId: string, code: string, dynamicLink?: string | null) =>
    post(path`/registration-temp-users/${registrationTempUserId}/create-user`, { code, dynamicLink }, readSignedIn),

  startPasswordlessLogin: (phoneNumber: string, phoneCountryCode: string, deviceInfo: DeviceInfo) =>
    post(
      '/login-passwordless',
      { phone_number: phoneNumber, phone_country_code: phoneCountryCode, deviceInfo },
      readAttempt,
    ),
  passwordlessLoginWithCode: (loginId: string, code: string) =>
    post(path`/login-passwordless/${loginId}/code`, { code }, readCodeAnswer),
  resendLoginCode: (loginId: string) => post(path`/login-passwordless/${loginId}/resend-phone-code`),

  checkUserAppAccess: () => get('/user-app-access'),
  verifyEmail: (email: string) => post('/user-app-access/email', { email }),
  verifyCode: (code: string) => post('/user-app-access/email-code', { code }),
})
