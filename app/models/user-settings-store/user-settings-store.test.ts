import { storesForEachTest } from '../testing/start-stores'

const app = storesForEachTest('ana')

const path = '/user-settings/user-privacy'

test('settings are cleared when the user changes, even without a sign-out', async () => {
  const { userStore, userSettingsStore } = app.stores
  await userSettingsStore.setProfilePrivate(true)
  const signedIn = userStore.setUser({ id: 'user-ben', username: 'ben' })
  expect(userSettingsStore.isProfilePrivate).toBe(false)
  await signedIn

  await userSettingsStore.setProfilePrivate(true)
  await userStore.logout()
  expect(userSettingsStore.settings.size).toBe(0)
})

test('a response requested before a change doesn’t undo it', async () => {
  const { userSettingsStore } = app.stores
  await app.local.fail({ method: 'GET', path, delayMs: 300, status: 200, body: {} })
  const load = userSettingsStore.getSettings('user-privacy')
  await userSettingsStore.setProfilePrivate(true)
  await load
  expect(userSettingsStore.isProfilePrivate).toBe(true)
})

test('the last of two quick changes wins, even if the first response arrives later', async () => {
  const { userSettingsStore } = app.stores
  await app.local.fail({
    method: 'PATCH',
    path,
    delayMs: 300,
    afterwards: true,
    status: 200,
    body: { 'game-stat-card-hidden': true },
  })
  const changes = [userSettingsStore.setGameStatCardHidden(true), userSettingsStore.setGameStatCardHidden(false)]
  await Promise.all(changes)
  expect(userSettingsStore.isGameStatCardHidden).toBe(false)
})
