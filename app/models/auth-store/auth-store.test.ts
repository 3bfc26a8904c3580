import { storesForEachTest } from '../testing/start-stores'

const app = storesForEachTest()

const CODE = '123456'
const UNKNOWN = '2015550199'

test('a known number signs in, through login or registration', async () => {
  const { authStore, userStore, navigationStore } = app.stores
  expect(await authStore.passwordlessLogin('2015550123', '1')).toMatchObject({ id: expect.any(String) })
  expect(await authStore.passwordlessLoginWithCode(CODE)).toEqual({ loginSuccess: true, sendToRegistration: false })
  expect(userStore.username).toBe('ana')
  expect(navigationStore.showAuthFlow).toBe(false)
  await userStore.logout()

  await authStore.registerWithPhone('2015550124', '1')
  expect(await authStore.verifyRegistrationTempUserPhoneCode(CODE)).toBe(false)
  expect(userStore.username).toBe('ben')
})

test('signing in with an unknown number creates an account, even after a failed request', async () => {
  const { authStore, userStore, navigationStore } = app.stores
  await authStore.passwordlessLogin(UNKNOWN, '1')
  expect(await authStore.passwordlessLoginWithCode(CODE)).toEqual({ loginSuccess: false, sendToRegistration: true })

  await authStore.updateRegistrationTempUserInfo('ana')
  expect(authStore.errorMessage).toBe('Sorry that username is taken. Please try again.')
  await authStore.updateRegistrationTempUserInfo('newcomer')
  expect(authStore.errorMessage).toBeNull()

  await app.local.fail({ method: 'POST', path: '*/create-user', status: 0 })
  await authStore.createUserFromRegistrationTempUser()
  expect(authStore.errorMessage).toBe('Something went wrong. Please try again.')
  await authStore.createUserFromRegistrationTempUser()
  expect(userStore).toMatchObject({ username: 'newcomer', isLoggedIn: true })
  expect(navigationStore.showAuthFlow).toBe(true) // the following steps end the onboarding
  expect(authStore.registrationTempUser?.id).toBeNull()
})

test('the store sets an error message for a server failure, but not for a wrong code', async () => {
  const { authStore } = app.stores
  await authStore.passwordlessLogin('2015550123', '1')
  await authStore.passwordlessLoginWithCode('000000')
  expect(authStore.errorMessage).toBeNull()
  for (const status of [503, 200]) {
    authStore.clearErrorMessage()
    await app.local.fail({ method: 'POST', path: '*/code', status, body: 'OK' })
    await authStore.passwordlessLoginWithCode(CODE)
    expect(authStore.errorMessage).toBe('Something went wrong. Please try again.')
  }
})

test('an abandoned code check doesn’t sign the user in', async () => {
  const { authStore, userStore } = app.stores
  await authStore.passwordlessLogin('2015550123', '1')
  await app.local.fail({ method: 'POST', path: '*/code', delayMs: 100 })
  const late = authStore.passwordlessLoginWithCode(CODE)
  authStore.abandonAttempt()
  expect(await late).toEqual({ loginSuccess: false, sendToRegistration: false })
  expect(userStore.isLoggedIn).toBe(false)
})

test.each(['passwordlessLogin', 'registerWithPhone'] as const)(
  'an attempt that the server has deleted continues with a new code (%s)',
  async (start) => {
    const { authStore, userStore } = app.stores
    await authStore[start]('2015550123', '1')
    await app.local.reset()
    const isLogin = start === 'passwordlessLogin'
    const check = isLogin ? authStore.passwordlessLoginWithCode : authStore.verifyRegistrationTempUserPhoneCode
    const resend = isLogin ? authStore.resendLoginCode : authStore.resendRegistrationTempUserPhoneCode
    await check(CODE)
    expect(userStore.isLoggedIn).toBe(false)
    expect(await resend()).toMatchObject({ kind: 'ok' })
    await check(CODE)
    expect(userStore.username).toBe('ana')
  },
)

test('a late response for an earlier number is ignored', async () => {
  const { authStore, userStore } = app.stores
  await app.local.fail({ method: 'POST', path: '/login-passwordless', delayMs: 200 })
  const older = authStore.passwordlessLogin('2015550123', '1')
  await authStore.passwordlessLogin('2015550124', '1')
  const id = authStore.attemptId
  expect(await older).toBeNull()
  expect(authStore.attemptId).toBe(id)
  await authStore.passwordlessLoginWithCode(CODE)
  expect(userStore.username).toBe('ben')
})

test('if the response to creating an account is lost, a code signs the user in', async () => {
  const { authStore } = app.stores
  await authStore.registerWithPhone(UNKNOWN, '1')
  await authStore.verifyRegistrationTempUserPhoneCode(CODE)
  await authStore.updateRegistrationTempUserInfo(' newcomer ')
  expect(authStore.registrationTempUser?.username).toBe('newcomer')
  const { api } = app.stores.environment
  const create = api.createUserFromRegistrationTempUser
  jest.spyOn(api, 'createUserFromRegistrationTempUser').mockImplementationOnce(async (...args) => {
    await create(...args)
    return { kind: 'timeout', temporary: true }
  })
  expect(await authStore.createUserFromRegistrationTempUser()).toMatchObject({ kind: 'timeout' })
  await app.local.fail({ method: 'POST', path: '/login-passwordless', status: 0 })
  expect(await authStore.createUserFromRegistrationTempUser()).toMatchObject({ temporary: true })
  expect(authStore.errorMessage).toBe('Something went wrong. Please try again.')
  expect(await authStore.createUserFromRegistrationTempUser()).toMatchObject({ kind: 'code-sent' })
  await authStore.passwordlessLoginWithCode(CODE)
  expect(app.stores.userStore.username).toBe('newcomer')
})
