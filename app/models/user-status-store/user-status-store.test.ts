import type { UserStatusRecord } from 'app/api/records/people'
import { until } from 'app/utils/testing/until'
import { storesForEachTest } from '../testing/start-stores'

const app = storesForEachTest()

test('user statuses are loaded, and stay if a reload fails', async () => {
  const { userStatusStore } = app.stores
  await app.signIn('ana')
  expect(userStatusStore.currentUserStatus).toMatchObject({ isOnline: true, status_message: '' })

  userStatusStore.addUsersToTrack(['user-milo', 'user-tjark'])
  await userStatusStore.fetchUserStatuses()
  expect(userStatusStore.getUserStatus('user-milo')).toMatchObject({
    isOnline: true,
    status_message: 'Looking for a duo',
  })
  expect(userStatusStore.getUserStatus('user-tjark')?.isOnline).toBe(false)

  await app.local.fail({ method: 'GET', path: '/user-statuses', status: 500 })
  await userStatusStore.fetchUserStatuses()
  expect(userStatusStore.userStatuses.size).toBeGreaterThan(2)
})

test('any change of a user’s status since the last poll is shown', () => {
  const { userStatusStore } = app.stores
  const milo: UserStatusRecord = { user_id: 'user-milo', status_state: 'online', status_message: 'Here' }
  const changes: Partial<UserStatusRecord>[] = [{}, { status_message: 'Back soon' }, { status_state: 'away' }]
  for (const change of changes) {
    userStatusStore.updateUserStatuses([{ ...milo, ...change }])
    expect(userStatusStore.getUserStatus('user-milo')).toMatchObject({ ...milo, ...change })
  }
  userStatusStore.updateUserStatuses([])
  expect(userStatusStore.getUserStatus('user-milo')).toBeUndefined()
})

test('statuses load for more than 400 users, and for a profile only while it is open', async () => {
  const { navigationStore, userStatusStore } = app.stores
  await app.signIn('ana')
  userStatusStore.addUsersToTrack([
    'user-tjark',
    ...[...Array(400)].map((_, index) => `friend-with-a-long-id-${index}`),
  ])
  const { key } = navigationStore.getOrCreateUserProfileScreen('page', 'user-root')
  await userStatusStore.fetchUserStatuses()
  expect(userStatusStore.getUserStatus('user-root')).toBeDefined()
  expect(userStatusStore.getUserStatus('user-tjark')).toBeDefined()
  expect(Math.max(...(await app.local.requests()).map(({ path }) => path.length))).toBeLessThan(4000)

  navigationStore.removeUserProfileScreen(key)
  await userStatusStore.fetchUserStatuses()
  expect(userStatusStore.getUserStatus('user-root')).toBeUndefined()
})

test('the first status request after a sign-in already includes friends', async () => {
  await app.signIn('ana')
  const isAsked = ({ path }: { path: string }) => path.startsWith('/user-statuses')
  await until(async () => (await app.local.requests()).some(isAsked))
  const first = (await app.local.requests()).find(isAsked)
  expect(first?.path).toContain([...app.stores.friendsStore.friends.keys()][0])
})

test('statuses are no longer polled after a sign-out', async () => {
  const { userStatusStore, userStore } = app.stores
  await app.signIn('ana')
  await userStore.logout()
  const ask = jest.spyOn(app.stores.environment.api, 'getUserStatuses')
  await userStatusStore.fetchUserStatuses()
  expect(ask).not.toHaveBeenCalled()
  expect(userStatusStore.usersToTrack).toHaveLength(0)
})
