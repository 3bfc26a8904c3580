import { trackHeapEvent } from 'app/platform/analytics'
import { readCredential, writeCredential } from 'app/platform/credentials'
import { load, save } from 'app/platform/storage'
import { wait } from 'app/utils/wait'
import { setupRootStore } from './setup-root-store'

jest.mock('app/platform/analytics')

beforeEach(() => {
  localStorage.clear()
  jest.mocked(trackHeapEvent).mockClear()
})
afterEach(() => jest.restoreAllMocks())

const restart = async (record: object, userToken = '', adminToken = '') => {
  await save('root', record)
  await writeCredential('user-token', userToken)
  await writeCredential('admin-token', adminToken)
  return setupRootStore()
}

const ana = { id: 'user-ana', username: 'ana', phone_number: '2015550123' }
const signedIn = { userStore: ana, navigationStore: { showAuthFlow: false } }

test.each([
  ['a signed-in user', signedIn, 'token', { isLoggedIn: true, showAuthFlow: false, left: 'token' }],
  [
    'somebody’s account in which an administrator is, whose own token is lost',
    { ...signedIn, adminStore: { loginAsUserOriginalUserId: 'user-root' } },
    'token',
    { isLoggedIn: true, showAuthFlow: false, left: 'token' },
  ],
  ['a new install that finds an old token', {}, 'token', { isLoggedIn: false, showAuthFlow: true, left: null }],
  ['a record that came to another phone', signedIn, '', { isLoggedIn: false, showAuthFlow: true, left: null }],
  [
    'an old record with its token inside',
    { ...signedIn, userStore: { ...ana, token: 'old' } },
    '',
    { isLoggedIn: true, showAuthFlow: false, left: null },
  ],
])('%s', async (_, record, token, { left, isLoggedIn, showAuthFlow }) => {
  const { userStore, navigationStore } = await restart(record, token)
  expect([userStore.isLoggedIn, navigationStore.showAuthFlow]).toEqual([isLoggedIn, showAuthFlow])
  expect(await readCredential('user-token')).toBe(left)
})

test('an administrator’s token without its owner is dropped', async () => {
  const { adminStore } = await restart(signedIn, 'token', 'admin')
  expect(adminStore.loggedInAsDifferentUser).toBe(false)
  expect(await readCredential('admin-token')).toBeNull()
})

test('a record that does not fit starts signed out, and tells nobody what stood in it', async () => {
  const { userStore } = await restart({ userStore: { ...ana, username: 5 } }, 'secret')
  expect(userStore.isLoggedIn).toBe(false)
  const events = JSON.stringify(jest.mocked(trackHeapEvent).mock.calls)
  expect(events).toContain('root-store-setup-error')
  expect(events).toContain('/userStore/username')
  expect(events).not.toMatch(/secret|2015550123/)
})

test('every change is saved, the token apart; a sign-out leaves neither', async () => {
  const { userStore } = await restart({})
  await userStore.setUser(ana, 'secret')
  await wait(20)
  expect(await load('root')).toMatchObject({ userStore: { username: 'ana' } })
  expect(localStorage.getItem('root')).not.toContain('secret')
  expect(await readCredential('user-token')).toBe('secret')

  userStore.clearUserData()
  await wait(20)
  expect(localStorage.getItem('root')).not.toMatch(/"ana"|2015550123/)
  expect(await readCredential('user-token')).toBeNull()
})

test('a full device still keeps the user and where to start', async () => {
  const { navigationStore } = await restart(signedIn, 'token')
  const write = Storage.prototype.setItem
  let refusals = 1
  jest.spyOn(Storage.prototype, 'setItem').mockImplementation(function (this: Storage, key, value) {
    if (key === 'root' && refusals-- > 0) throw new Error('QuotaExceededError')
    write.call(this, key, value)
  })
  navigationStore.setShowAuthFlow(true)
  await wait(20)
  const kept = (await load('root')) as object
  expect(Object.keys(kept)).toEqual(['userStore', 'navigationStore'])
  expect(kept).toMatchObject({ userStore: ana, navigationStore: { showAuthFlow: true } })
})
