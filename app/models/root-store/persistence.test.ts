import { onForeground } from 'app/platform/lifecycle/app-state'
import { restartApp } from 'app/platform/lifecycle/restart-app'
import { readCredential, writeCredential } from 'app/platform/storage/credentials'
import { load, save } from 'app/platform/storage/storage'
import { trackHeapEvent } from 'app/platform/telemetry/analytics'
import { until } from 'app/utils/testing/until'
import { wait } from 'app/utils/wait'
import { setupRootStore } from './setup-root-store'

jest.mock('app/platform/telemetry/analytics')
jest.mock('app/platform/lifecycle/app-state', () => ({ onBackground() {}, onForeground: jest.fn(() => () => {}) }))
jest.mock('app/platform/telemetry/crash-reports')
jest.mock('app/platform/lifecycle/restart-app')

beforeEach(() => {
  localStorage.clear()
  jest.clearAllMocks()
})
afterEach(() => jest.restoreAllMocks())

const restart = async (record: object, userToken = '', adminToken = '') => {
  await save('root', record)
  await writeCredential('user-token', userToken)
  await writeCredential('admin-token', adminToken)
  return setupRootStore()
}

const isSaved = (text: string) => Boolean(localStorage.getItem('root')?.includes(text))

const ana = { id: 'user-ana', username: 'ana', phone_number: '2015550123' }
const texts = { unsentComments: { 'post-1': [{ text: `Call me: ${ana.phone_number}` }] } }
const signedIn = { userStore: ana, navigationStore: { showAuthFlow: false } }

test.each([
  ['a signed-in user stays signed in', signedIn, 'token', { isLoggedIn: true, showAuthFlow: false, left: 'token' }],
  [
    'an administrator whose own token is lost stays signed in as the other user',
    { ...signedIn, adminStore: { loginAsUserOriginalUserId: 'user-root' } },
    'token',
    { isLoggedIn: true, showAuthFlow: false, left: 'token' },
  ],
  [
    'a user who left during the last steps of joining starts at Home',
    { userStore: ana, navigationStore: { showAuthFlow: true } },
    'token',
    { isLoggedIn: true, showAuthFlow: false, left: 'token' },
  ],
  ['a new installation deletes an old token', {}, 'token', { isLoggedIn: false, showAuthFlow: true, left: null }],
  [
    'a state that was moved to another phone starts signed out',
    { ...signedIn, contentStore: texts },
    '',
    { isLoggedIn: false, showAuthFlow: true, left: null },
  ],
  [
    'a token within an older version’s state is still valid',
    { ...signedIn, userStore: { ...ana, token: 'old' } },
    '',
    { isLoggedIn: true, showAuthFlow: false, left: null },
  ],
])('%s', async (_, record, token, { left, isLoggedIn, showAuthFlow }) => {
  const { userStore, navigationStore } = await restart(record, token)
  expect([userStore.isLoggedIn, navigationStore.showAuthFlow]).toEqual([isLoggedIn, showAuthFlow])
  expect(await readCredential('user-token')).toBe(left)
  if (!isLoggedIn) expect(localStorage.getItem('root')).not.toContain(ana.phone_number)
})

test('an administrator’s token without its owner is dropped', async () => {
  const { adminStore } = await restart(signedIn, 'token', 'admin')
  expect(adminStore.loggedInAsDifferentUser).toBe(false)
  expect(await readCredential('admin-token')).toBeNull()
})

const strangeMessages = [{ texts: ['GG'] }, { drafts: {}, outgoing: [], takenBack: [null] }]

test.each(strangeMessages)('an invalid field is dropped alone, and its value isn’t reported: %j', async (unsent) => {
  const { userStore, userSettingsStore, featureFlagStore, mediaStore, directMessageStore } = await restart(
    {
      ...signedIn,
      userSettingsStore: { settings: 'secret' },
      featureFlagStore: 5,
      gone: { a: 1 },
      mediaStore: { unsentPosts: [{ text: 'GG' }] },
      directMessageStore: { unsent },
    },
    'token',
  )
  expect(mediaStore.unsentPosts).toHaveLength(0)
  expect(directMessageStore.unsent).toBeUndefined()
  expect(userStore).toMatchObject({ ...ana, isLoggedIn: true })
  expect([userSettingsStore, featureFlagStore]).toEqual([expect.anything(), expect.anything()])
  const events = JSON.stringify(jest.mocked(trackHeapEvent).mock.calls)
  expect(events).toContain('userSettingsStore.settings')
  expect(events).not.toMatch(/secret|2015550123/)
})

test.each([
  '{"userStore":{"id":"user-ana","usern',
  '\0\0\0\0',
  '5',
  '{"userStore":5,"navigationStore":[null],"contentStore":null}',
])('with a damaged record the app starts signed out, and saves again: %j', async (text) => {
  localStorage.setItem('root', text)
  await writeCredential('user-token', 'token')
  const { userStore } = await setupRootStore()
  expect(userStore.isLoggedIn).toBe(false)
  await userStore.setUser(ana, 'new')
  await until(() => isSaved('"ana"'))
  expect((await setupRootStore()).userStore.isLoggedIn).toBe(true)
})

test('with an invalid user id, the app starts signed out', async () => {
  const { userStore, navigationStore } = await restart({ ...signedIn, userStore: { ...ana, id: 5 } }, 'secret')
  expect([userStore.isLoggedIn, navigationStore.showAuthFlow]).toEqual([false, true])
})

test('while the protected storage is locked nothing is overwritten; the first unlocked return restarts the app', async () => {
  await restart(signedIn, 'token')
  const read = Storage.prototype.getItem
  const readItem = jest.spyOn(Storage.prototype, 'getItem').mockImplementation(function (this: Storage, key) {
    if (key.startsWith('credential.')) throw new Error('User interaction is not allowed')
    return read.call(this, key)
  })
  const { navigationStore, userStore } = await setupRootStore()
  const [comeBack = () => {}] = jest.mocked(onForeground).mock.calls.at(-2) ?? []
  navigationStore.setIsModalTransitioning(true)
  await userStore.logout() // the welcome page does it itself
  comeBack()
  await wait(20) // nothing must happen
  expect(restartApp).not.toHaveBeenCalled()

  readItem.mockRestore()
  comeBack()
  await until(() => jest.mocked(restartApp).mock.calls.length > 0)
  expect((await setupRootStore()).userStore.isLoggedIn).toBe(true)
})

test('a sign-out in another tab restarts this one, which does not bring the token back', async () => {
  const { navigationStore } = await restart(signedIn, 'token')
  const changeElsewhere = (newValue: string | null) => {
    if (newValue) localStorage.setItem('credential.user-token', newValue)
    else localStorage.removeItem('credential.user-token')
    window.dispatchEvent(new StorageEvent('storage', { key: 'credential.user-token', newValue }))
  }
  changeElsewhere('token')
  expect(restartApp).not.toHaveBeenCalled()
  changeElsewhere(null)
  expect(restartApp).toHaveBeenCalled()
  navigationStore.setDynamicLinkUrl('com.tolva://open')
  await wait(20) // nothing must be saved
  expect(await readCredential('user-token')).toBeNull()
  expect(await load('root')).toEqual(signedIn)
})

test('an administrator can still return from another user’s account after a restart', async () => {
  const wayBack = { loginAsUserOriginalToken: 'admin-secret', loginAsUserOriginalUserId: 'user-root' }
  const { userStore } = await restart({ ...signedIn, adminStore: wayBack }, 'token')
  userStore.setPhone('2015550199', '1')
  await until(() => isSaved('2015550199'))
  expect(localStorage.getItem('root')).not.toContain('admin-secret')
  expect((await setupRootStore()).adminStore).toMatchObject({ ...wayBack, loggedInAsDifferentUser: true })
})

test('changes and the token are saved separately, and a sign-out deletes both', async () => {
  const { userStore } = await restart({})
  await userStore.setUser(ana, 'secret')
  await until(() => isSaved('"ana"'))
  expect(await load('root')).toMatchObject({ userStore: { username: 'ana' } })
  expect(localStorage.getItem('root')).not.toContain('secret')
  expect(await readCredential('user-token')).toBe('secret')

  userStore.clearUserData()
  await until(() => !isSaved('"ana"'))
  expect(isSaved('2015550123')).toBe(false)
  expect(await readCredential('user-token')).toBeNull()
})

test('if the storage is full, the user and the navigation are still saved', async () => {
  const { navigationStore } = await restart(signedIn, 'token')
  const write = Storage.prototype.setItem
  let refusals = 1
  jest.spyOn(Storage.prototype, 'setItem').mockImplementation(function (this: Storage, key, value) {
    if (key === 'root' && refusals-- > 0) throw new Error('QuotaExceededError')
    write.call(this, key, value)
  })
  navigationStore.setShowAuthFlow(true)
  await until(() => refusals < 0)
  const kept = (await load('root')) as object
  expect(Object.keys(kept)).toEqual(['userStore', 'navigationStore'])
  expect(kept).toMatchObject({ userStore: ana, navigationStore: { showAuthFlow: true } })
})
