import { startStores } from '../testing/start-stores'

let app: Awaited<ReturnType<typeof startStores>>
beforeEach(async () => {
  app = await startStores()
})
afterEach(() => app.stop())

test('several sign-outs at once are one, and the next user waits for its end', async () => {
  const { userStore } = app
  await app.signIn('ana')
  await userStore.checkPushNotificationPermission()
  await app.fail({ method: 'DELETE', path: '/users-fcm-token', delayMs: 200 })

  const leaving = [userStore.logout(), userStore.logout(), userStore.checkUnauthorized({ kind: 'unauthorized' })]
  expect(app.navigationStore.showAuthFlow).toBe(true)
  await app.signIn('ben')
  await Promise.all(leaving)

  expect(await app.asked('DELETE /users-fcm-token')).toMatchObject([{ user: 'ana' }])
  expect(userStore).toMatchObject({ username: 'ben', isLoggedIn: true })
  await userStore.getUser()
  expect(await app.asked('GET /users/me')).toMatchObject([{ user: 'ben' }])
})
