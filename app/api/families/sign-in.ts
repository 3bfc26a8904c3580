import type { DeviceInfo, SignedIn } from 'app/api/records/account'
import type { Http } from '../http'
import { path } from '../path'

const readSignedIn = ({ user, token, firebaseToken }: SignedIn) => ({ user, token, firebaseToken })

export type CodeAnswer = SignedIn | { isTempRegistrationUser: true }

/** The number may have no account yet: then only that is said, whatever else the answer holds. */
const readCodeAnswer = (body: SignedIn & { isTempRegistrationUser?: boolean }): CodeAnswer =>
  body.isTempRegistrationUser ? { isTempRegistrationUser: true } : readSignedIn(body)

const readAttempt = ({ id, phone }: { id: string; phone: string }) => ({ id, phone })

export const signIn = ({ get, post }: Http) => ({
  registerWithPhone: (phoneNumber: string, phoneCountryCode: string, deviceInfo: DeviceInfo) =>
    post(
      '/register-with-phone',
      { phone_number: phoneNumber, phone_country_code: phoneCountryCode, deviceInfo },
      readAttempt,
    ),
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
})
