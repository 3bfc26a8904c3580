import { until } from 'app/utils/testing/until'
import { storesForEachTest } from '../testing/start-stores'
import { invalidate } from './call-api'

const app = storesForEachTest()

test('requests of a closed page are stale, even if sent before it closed', async () => {
  await app.signIn('ana')
  const { navigationStore } = app.stores
  const page = navigationStore.getOrCreateUserProfileScreen('key', 'user-ben')
  const late = page.fetchUserMutualFriends()
  navigationStore.removeUserProfileScreen('key')
  const warn = jest.spyOn(console, 'warn').mockReturnValue() // the library's error for using a removed model
  expect([await late, await page.fetchUserMutualFriends()]).toEqual([{ kind: 'stale' }, { kind: 'stale' }])
  warn.mockRestore()
})

test('late responses are ignored after a newer request or a change', async () => {
  await app.signIn('ana')
  const { friendsStore, environment } = app.stores
  await until(() => friendsStore.areFriends('user-ben'))
  const askSlowly = () => {
    let answer = () => {}
    const late = new Promise<{ kind: 'ok'; friends: [] }>((resolve) => {
      answer = () => resolve({ kind: 'ok', friends: [] })
    })
    jest.spyOn(environment.api, 'getFriends').mockReturnValueOnce(late)
    return { result: friendsStore.getFriends(), answer }
  }

  const replaced = askSlowly()
  await friendsStore.getFriends()
  const outdated = askSlowly()
  invalidate(friendsStore, 'friends')
  for (const { result, answer } of [replaced, outdated]) {
    answer()
    expect((await result).kind).toBe('stale')
  }
  expect(friendsStore.areFriends('user-ben')).toBe(true)
})
