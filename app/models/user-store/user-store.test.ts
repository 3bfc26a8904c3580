import { ObjectTypes } from 'app/api/records/object-types'
import { showFailure } from 'app/dialogs/show-failure'
import { showAlert } from 'app/platform/overlays/dialogs'
import { readCredential } from 'app/platform/storage/credentials'
import { beforeSignOut } from 'app/utils/before-sign-out'
import { until } from 'app/utils/testing/until'
import { wait } from 'app/utils/wait'
import { applySnapshot, getSnapshot } from 'mobx-state-tree'
import { CODE } from 'server/world/people'
import { tellStores } from '../helpers/lifecycle'
import { storesForEachTest } from '../testing/start-stores'
import { keepHash } from './picture-address'

jest.mock('app/platform/overlays/dialogs', () => ({ showAlert: jest.fn() }))
const live = jest.requireMock('app/platform/live/sign-in')

afterEach(() => jest.restoreAllMocks())
const app = storesForEachTest()

test('simultaneous sign-outs run once, and the next sign-in waits for them', async () => {
  const { userStore, navigationStore } = app.stores
  await app.signIn('ana')
  await userStore.checkPushNotificationPermission()
  navigationStore.setShowAuthFlow(false)
  await app.local.fail({ method: 'DELETE', path: '/users-fcm-token', delayMs: 200 })

  const leaving = [userStore.logout(), userStore.logout(), userStore.checkUnauthorized({ kind: 'unauthorized' })]
  expect(navigationStore.showAuthFlow).toBe(true)
  await app.signIn('ben')
  await Promise.all(leaving)

  expect(await app.askedBy('DELETE', '/users-fcm-token')).toEqual(['ana'])
  expect(userStore).toMatchObject({ username: 'ben', isLoggedIn: true })
  await userStore.getUser()
  expect(await app.askedBy('GET', '/users/me')).toEqual(['ben'])
})

test('after an offline sign-out, the push token is deleted later and the session ends', async () => {
  const { userStore } = app.stores
  const push = jest.requireMock('app/platform/notifications/push')
  await app.signIn('ana')
  const { token } = userStore
  await userStore.checkPushNotificationPermission()
  push.deletePushToken.mockClear().mockRejectedValueOnce(new Error('offline'))
  await userStore.logout()
  await userStore.afterSetup()
  await userStore.afterSetup()
  await until(() => push.deletePushToken.mock.calls.length === 2) // once more, and then it is done
  const ask = () => fetch(`${app.url}/api/users/me`, { headers: { 'tolva-token': token ?? '' } })
  await until(async () => (await ask()).status === 401)
})

test('a push token that the server did not get is sent again', async () => {
  await app.local.fail({ method: 'POST', path: '/users-fcm-token', status: 500, times: 2 })
  hurry()
  await app.signIn('ana')
  await until(async () => (await app.askedBy('POST', '/users-fcm-token')).length === 3)
})

test('during a slow sign-out, new requests don’t use ana’s token', async () => {
  const { authStore, userStore } = app.stores
  await app.signIn('ana')
  await userStore.checkPushNotificationPermission()
  await app.local.fail({ method: 'DELETE', path: '/users-fcm-token', delayMs: 200 })
  jest.spyOn(live, 'signOutLive').mockReturnValue(wait(200))

  const leaving = userStore.logout()
  await until(async () => (await readCredential('user-token')) === null) // the app may be closed now
  await authStore.passwordlessLogin('2015550124', '1')
  await leaving
  expect(await app.askedBy('DELETE', '/users-fcm-token')).toEqual(['ana'])
  expect(await app.askedBy('POST', '/login-passwordless')).toEqual([null])
})

/** Timers run 20 times faster. */
function hurry() {
  const { setTimeout } = globalThis
  /** The client's own: a request on a busy machine must not time out. */
  const requestTimeout = 5000
  const faster = ((run: () => void, time = 0, ...args: []) =>
    setTimeout(run, time === requestTimeout ? time : time / 20, ...args)) as typeof setTimeout
  jest.spyOn(globalThis, 'setTimeout').mockImplementation(faster)
}

test('a live service that never answers doesn’t block the sign-in', async () => {
  jest.spyOn(live, 'signInLive').mockReturnValue(new Promise(() => {}))
  hurry()
  await app.signIn('ana')
  expect(app.stores.userStore.isLoggedIn).toBe(true)
})

test('signing in to the live databases is retried, and a hanging sign-out doesn’t block the next user', async () => {
  const { environment, userStore } = app.stores
  const join = jest.spyOn(live, 'signInLive').mockRejectedValueOnce(new Error('offline')).mockRejectedValueOnce(0)
  hurry()
  await app.signIn('ana')
  await until(() => join.mock.calls.length === 3)

  await userStore.checkPushNotificationPermission()
  const farewell = jest.spyOn(environment.api, 'deleteUserFCMToken').mockReturnValue(new Promise(() => {}))
  void userStore.logout()
  await app.signIn('ben')
  expect(farewell).toHaveBeenCalled()
  expect(userStore.username).toBe('ben')
})

test('pending work is sent before a sign-out, as the same user', async () => {
  const { groupStore, userStore } = app.stores
  await app.signIn('ana')
  await userStore.checkPushNotificationPermission()
  const farewell = jest.spyOn(app.stores.environment.api, 'deleteUserFCMToken')
  const sent: string[] = []
  const stop = beforeSignOut(async () => {
    await groupStore.sendGroupInvites('sunday-squad', ['user-milo'])
    sent.push(farewell.mock.calls.length ? 'too late' : 'in time')
  })
  await userStore.logout()
  stop()
  expect(sent).toEqual(['in time'])
  const ben = await app.signInElsewhere('ben')
  const invited = await ben.environment.api.getGroupInvitedMembers('sunday-squad')
  expect(invited).toMatchObject({ invitedMembers: [{ username: 'milo' }] })
})

test('a change that is still on its way at a sign-out arrives', async () => {
  const { groupStore, userStore } = app.stores
  await app.signIn('ana')
  await userStore.checkPushNotificationPermission()
  await app.local.fail({ method: 'POST', path: '/group-invites/*', delayMs: 300 })
  const invited = groupStore.sendGroupInvites('sunday-squad', ['user-milo'])
  await userStore.logout()
  await invited
  const ben = await app.signInElsewhere('ben')
  const found = await ben.environment.api.getGroupInvitedMembers('sunday-squad')
  expect(found).toMatchObject({ invitedMembers: [{ username: 'milo' }] })
})

test('late responses to ana’s requests don’t reach ben', async () => {
  const { userStore } = app.stores
  await app.signIn('ana')
  await app.local.fail({ method: 'GET', path: '/users/me', delayMs: 300 })
  await app.local.fail({ method: 'PATCH', path: '/users/me', delayMs: 300 })
  const late = [userStore.getUser(), userStore.updateUserProfile('ana2')]

  await userStore.logout()
  expect(userStore.isLoggedIn).toBe(false)
  await app.signIn('ben')
  expect(await Promise.all(late)).toEqual([{ kind: 'stale' }, { kind: 'stale' }])
  expect(userStore.username).toBe('ben')
})

test('an abandoned password sign-in doesn’t replace a later sign-in', async () => {
  const { authStore, userStore } = app.stores
  await app.local.fail({ method: 'POST', path: '/login', delayMs: 500 })
  const late = app.signIn('ana')
  await userStore.logout() // as the first page does
  await authStore.passwordlessLogin('2015550124', '1')
  await authStore.passwordlessLoginWithCode(CODE)
  expect(await late).toEqual({ kind: 'stale' })
  await userStore.getUser()
  expect(userStore.username).toBe('ben')
})

test('a password sign-in survives a restart only once the user has access to the app', async () => {
  const { userStore } = app.stores
  await app.local.reset('full')
  for (const [username, isLetIn] of [
    ['eve', false],
    ['ana', true],
  ] as const) {
    await app.signIn(username)
    expect(userStore.snapshotForStorage.token).toBeNull()
    await userStore.checkUserAppAccess()
    expect(userStore.snapshotForStorage.token !== null).toBe(isLetIn)
    await userStore.logout()
  }
})

test('requests that fail after a sign-out show no alerts', async () => {
  const { userStore, lobbyStore } = app.stores
  await app.signIn('ana')
  await app.local.fail({ method: 'POST', path: '*', delayMs: 300, status: 500, times: 50 })
  const late = [
    userStore.submitFeedback({ category: 'bug', message: 'It is slow' }),
    userStore.acceptNewPolicy('2'),
    lobbyStore.joinOpenLobby('lobby-ben'),
    lobbyStore.leaveLobby(),
    lobbyStore.endorseUser('user-ben', 'good-teacher'),
  ].map((result) => result.then((one) => showFailure(one)))
  await userStore.logout()
  await Promise.all(late)
  expect(showAlert).not.toHaveBeenCalled()
})

test('an unknown token signs the user out, a server error doesn’t', async () => {
  const { userStore } = app.stores
  await app.signIn('ana')
  await app.local.fail({ method: 'GET', path: '/users/me', status: 500 })
  await userStore.getUser()
  expect(userStore.isLoggedIn).toBe(true)

  await app.local.reset()
  await userStore.getUser()
  expect(userStore).toMatchObject({ id: undefined, token: null, username: null })
})

test('a failed first request at startup is retried while the rest loads', async () => {
  const { friendsStore, userStore } = app.stores
  await app.signIn('ana')
  await until(() => friendsStore.friends.size > 0)
  friendsStore.clearUserData()
  await app.local.fail({ method: 'GET', path: '/users/me', status: 503, times: 2 })
  hurry()
  await userStore.afterSetup()
  await until(() => friendsStore.friends.size > 0)
  await until(async () => (await app.askedBy('GET', '/users/me')).length === 3)
})

test('interrupted comments are sent even if a return overtakes the first request for the user', async () => {
  const { userStore, contentStore } = app.stores
  const { userStore: before } = await app.signInElsewhere('ana')
  applySnapshot(userStore, getSnapshot(before))
  userStore.setAPIUserToken()
  const about = { objectType: ObjectTypes.user_media, objectId: 'post', threadId: 'post' }
  const comment = { ...about, text: 'GG', entities: [], key: 'key' }
  applySnapshot(contentStore, { interruptedComments: [comment] })
  await app.local.fail({ method: 'GET', path: '/users/me', delayMs: 500 })
  const start = userStore.afterSetup()
  await until(async () => (await app.askedBy('GET', '/users/me')).length > 0)
  tellStores(app.stores, 'afterReturn')
  await start
  await until(async () => (await app.askedBy('POST', '/comments')).length > 0)
})

test('the username follows the server after a lost response, and after a return', async () => {
  const { userStore } = app.stores
  await app.signIn('ana')
  await app.local.fail({ method: 'PATCH', path: '/users/me', status: 0, afterwards: true, times: 2 })
  expect(await userStore.updateUserProfile('ana2')).toMatchObject({ temporary: true })
  await until(() => userStore.username === 'ana2')

  const { userStore: onOtherDevice } = await app.signInElsewhere('ana2')
  await onOtherDevice.updateUserProfile('ana3')
  tellStores(app.stores, 'afterReturn')
  await until(() => userStore.username === 'ana3')
})

test.each([
  ['https://a/p.png', 'https://a/old.png?hash=12', 'https://a/p.png?hash=12'],
  ['https://a/p.png?s=1', 'https://a/old.png?s=1&hash=12#x', 'https://a/p.png?s=1&hash=12'],
  ['https://a/p.png', 'https://a/old.png?hash=', 'https://a/p.png'],
  [undefined, 'https://a/old.png?hash=12', undefined],
])('the picture %s, shown as %s, keeps any cache-busting hash', (sent, shown, expected) => {
  expect(keepHash(sent, shown)).toBe(expected)
})
