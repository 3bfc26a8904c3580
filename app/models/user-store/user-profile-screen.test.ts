import { until } from 'app/utils/testing/until'
import { storesForEachTest } from '../testing/start-stores'

const app = storesForEachTest('ana', 'full')
beforeEach(async () => {
  await until(() => app.stores.friendsStore.hasFriends)
})

async function open(username: string) {
  const page = app.stores.navigationStore.getOrCreateUserProfileScreen(`key of ${username}`, `user-${username}`)
  const result = await page.getUserProfile()
  await page.fetchProfileSecondary()
  return { page, result }
}

test('a private profile shows its content to friends only', async () => {
  const feeds = async (username: string) => {
    const { page } = await open(username)
    await Promise.all([page.fetchUserActivities(), page.fetchUserMedia(), page.fetchPastEvents()])
    const { isProfilePrivate, canViewProfile, userCommunities, mutualFriends, userActivities } = page
    return [
      isProfilePrivate,
      canViewProfile,
      ...[userCommunities, mutualFriends, userActivities].map(({ length }) => length > 0),
    ]
  }
  expect(await feeds('kestrel')).toEqual([true, true, true, true, true])
  expect(await feeds('gray-heron')).toEqual([true, false, false, false, false])
})

test('a blocked user can neither open nor find the blocker’s profile', async () => {
  const { page, result } = await open('tango')
  expect([result.kind, page.userProfile]).toEqual(['not-found', undefined])
  expect(await app.stores.environment.api.searchUsers('tango')).toMatchObject({ kind: 'ok', users: [] })
})

test('a failed reload keeps the profile, and blocking returns the server’s result', async () => {
  const { page } = await open('cara')
  await app.local.fail({ method: 'GET', path: '/user-profile/*', status: 500 })
  expect((await page.getUserProfile()).kind).toBe('server')
  expect(page.userProfile?.username).toBe('cara')

  await app.local.fail({ method: 'POST', path: '/user/user-cara/block', status: 500, times: 2 })
  expect((await page.blockUser()).kind).toBe('server')
  expect((await page.blockUser()).kind).toBe('ok')
  await until(() => Boolean(page.userProfile?.userSettings?.blocked))
  await until(() => !page.areFriends)
  await page.unblockUser()
  await until(() => !page.userProfile?.userSettings?.blocked)
})

test('activities load in pages, and a new post causes no duplicates', async () => {
  const { page } = await open('ana')
  await page.fetchUserActivities()
  expect(page.userActivities).toHaveLength(20)
  await app.stores.environment.api.postMedia({ text: 'Hello' })
  await page.fetchUserActivities()
  const ids = page.userActivities.map(({ id }) => id)
  expect(new Set(ids).size).toBe(ids.length)
  await page.fetchUserActivities({ refresh: true })
  expect(page.userActivities[0]).toMatchObject({ text: 'Hello' })

  const { stores } = app
  const loading = page.fetchUserActivities()
  stores.navigationStore.removeUserProfileScreen(page.key)
  expect(await loading).toEqual({ kind: 'stale' })
})

test('the user’s own profile is never private, and a saved bio shows at once', async () => {
  const { page } = await open('ana')
  await app.stores.userSettingsStore.setProfilePrivate(true)
  await page.getUserProfile()
  expect(page).toMatchObject({ isMyUserProfile: true, isProfilePrivate: false, canViewProfile: true })
  await page.updateUserProfileAdditional({ about_text: 'Hi all', store_url: '' })
  expect(page.userProfile?.about_text).toBe('Hi all')
  await page.getUserProfile()
  expect(page.userProfile?.about_text).toBe('Hi all')
})
