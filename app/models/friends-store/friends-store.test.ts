import { until } from 'app/utils/testing/until'
import { storesForEachTest } from '../testing/start-stores'

const app = storesForEachTest()

const posted = async () =>
  (await app.local.requests()).flatMap(({ method, path, body }) =>
    method === 'POST' && path === '/friend-requests' ? [(body as { userIds: string[] }).userIds] : [],
  )

test('quick friend requests reach each user, and a failure affects only one', async () => {
  const { friendsStore } = app.stores
  await app.signIn('root')
  await app.local.fail({ method: 'POST', path: '/friend-requests', status: 403 })

  const add = (name: string) => friendsStore.sendFriendRequests([`user-${name}`], { source: 'add-friends' })
  const people = ['ana', 'ben', 'cara']
  const [ana, ben, again, cara] = [add('ana'), add('ben'), add('ana'), add('cara')]
  const results = await Promise.all([ana, ben, cara])
  expect(await again).toEqual(await ana)
  const asked = (await posted()).flat()
  expect([asked.length, [...new Set(asked)].sort()]).toEqual([3, ['user-ana', 'user-ben', 'user-cara']])
  expect(results.map(({ kind }) => kind).sort()).toEqual(['forbidden', 'ok', 'ok']) // whichever arrived first
  await friendsStore.getFriendRequests()
  const areAsked = people.map((name) => Boolean(friendsStore.alreadySentFriendRequest(`user-${name}`)))
  expect(areAsked).toEqual(results.map(({ kind }) => kind === 'ok'))
})

test('a request that failed can be sent again at once', async () => {
  await app.signIn('root')
  await app.local.fail({ method: 'POST', path: '/friend-requests', status: 500, times: 2 })
  const add = async () => (await app.stores.friendsStore.sendFriendRequests(['user-ana'])).kind
  expect([await add(), await add()]).toEqual(['server', 'ok'])
})

test('a request that was cancelled can be sent again at once', async () => {
  const { friendsStore } = app.stores
  await app.signIn('root')
  const isSent = () => Boolean(friendsStore.alreadySentFriendRequest('user-ana'))
  const clock = jest.spyOn(performance, 'now').mockReturnValue(performance.now()) // a slow test would miss the pause
  await friendsStore.sendFriendRequests(['user-ana'])
  await until(isSent)
  await friendsStore.removeFriendRequest(friendsStore.getFriendRequest('user-ana')?.id ?? '')
  await until(() => !isSent())
  void friendsStore.sendFriendRequests(['user-ana'])
  clock.mockRestore()
  await until(isSent)
})

test('a request held back at a sign-out is not sent in the next user’s name', async () => {
  await app.signIn('root')
  void app.stores.friendsStore.sendFriendRequests(['user-ana'])
  const late = app.stores.friendsStore.sendFriendRequests(['user-ben'])
  await app.stores.userStore.logout()
  await app.signIn('cara')
  expect(await late).toEqual({ kind: 'stale' })
  expect(await posted()).toEqual([['user-ana']])
})

test('an accepted friend request makes two users friends until one ends it', async () => {
  const { friendsStore, userStore } = app.stores
  await app.signIn('root')
  await friendsStore._sendFriendRequests(['user-ana'])
  await userStore.logout()
  expect(friendsStore.friendRequests.size).toBe(0)

  await app.signIn('ana')
  await until(() => friendsStore.hasPendingFriendRequest('user-root'))
  expect(friendsStore.areFriends('user-root')).toBe(false)
  await friendsStore.acceptFriendRequest(friendsStore.getFriendRequest('user-root')?.id ?? '')
  await until(() => friendsStore.areFriends('user-root') && !friendsStore.getFriendRequest('user-root'))
  expect(app.stores.userStatusStore.usersToTrack).toContain('user-root')

  await friendsStore.deleteFriend('user-root')
  await until(() => !friendsStore.areFriends('user-root'))
})

test('friends, friend requests and follows are loaded again if they fail at first', async () => {
  const { friendsStore } = app.stores
  await app.local.reset('full')
  for (const path of ['/friends', '/friend-requests', '/user/user-ana/follow'])
    await app.local.fail({ method: 'GET', path, status: 500 })
  await app.signIn('ana')
  await until(() => friendsStore.friendsState === 'error')
  await until(
    () => friendsStore.hasFriends && friendsStore.friendRequests.size > 0 && friendsStore.userFollows.length > 0,
  )
})

test('a friend without a picture is kept, a record without an id is dropped', async () => {
  const { friendsStore, userStatusStore } = app.stores
  await app.signIn('ana')
  await until(() => friendsStore.hasFriends)
  const body = [
    { id: '10', username: 'ten', profilePicUrl: null },
    { id: '', username: 'nobody', profilePicUrl: '' },
    { id: '9', username: 'nine', profilePicUrl: '', verified: 1 },
  ]
  await app.local.fail({ method: 'GET', path: '/friends', status: 200, body })
  userStatusStore.clearUserData()
  await friendsStore.getFriends()
  expect([...friendsStore.friends.keys()]).toEqual(['10', '9'])
  expect([...userStatusStore.usersToTrack]).toEqual(['10', '9'])
})

test('friends are found by game; a failed search keeps the last results', async () => {
  const { friendsStore } = app.stores
  await app.signIn('ana')
  const search = friendsStore.fetchFriendsWithGames(['rocket-league-id'])
  expect(friendsStore.friendsWithGamesState).toBe('pending')
  await search
  const found = friendsStore.friendsWithGames.length
  expect(found).toBeGreaterThan(0)
  expect(friendsStore.friendsWithGames.every(({ games }) => games.join() === 'rocket-league-id')).toBe(true)

  await app.local.fail({ method: 'GET', path: '/friends/with-games', status: 500 })
  await friendsStore.fetchFriendsWithGames(['valorant-id'])
  expect(friendsStore).toMatchObject({ friendsWithGamesState: 'error', friendsWithGames: { length: found } })
})
