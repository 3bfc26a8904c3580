import { until } from 'app/utils/testing/until'
import { storesForEachTest } from '../testing/start-stores'

const app = storesForEachTest('ana', 'full')

const delay = (path: string, delayMs: number) => app.local.fail({ method: 'GET', path, delayMs })

test('the latest search wins over a slow earlier one, and loads its own next page', async () => {
  const { PEOPLE } = app.stores.discoverStore.searches
  await delay('/search/user', 300)
  const slow = PEOPLE.search('fo')
  await PEOPLE.search('a')
  expect(await slow).toEqual({ kind: 'stale' })
  expect([PEOPLE.text, PEOPLE.found.length, PEOPLE.stateFor('a'), PEOPLE.stateFor('ab')]).toEqual([
    'a',
    20,
    'done',
    'pending',
  ])

  await PEOPLE.search()
  expect(PEOPLE.found.length).toBe(Math.min(40, PEOPLE.pages.totalCount ?? 0))
  expect(PEOPLE.found.every(({ username }) => username?.toLowerCase().includes('a'))).toBe(true)
})

test('a failed search clears older results, a failed next page keeps them', async () => {
  const { PEOPLE } = app.stores.discoverStore.searches
  await PEOPLE.search('a')
  await app.local.fail({ method: 'GET', path: '/search/user', status: 500, times: 2 })
  await PEOPLE.search()
  expect([PEOPLE.found.length, PEOPLE.stateFor('a')]).toEqual([20, 'done'])
  await PEOPLE.search('fox')
  expect([PEOPLE.found.length, PEOPLE.pages.totalCount, PEOPLE.stateFor('fox')]).toEqual([0, 0, 'error'])
  await PEOPLE.search()
  expect(PEOPLE.found[0]?.username).toBe('foxglove')
})

test('deleted posts, blocked users and their posts leave the results', async () => {
  const { discoverStore, environment, reportStore } = app.stores
  await environment.api.postMedia({ text: 'Zeppelins' })
  const { MEDIA, PEOPLE } = discoverStore.searches
  await MEDIA.search('zeppelins')
  await MEDIA.found[0]?.deleteUserMedia()
  expect([MEDIA.found.length, MEDIA.pages.totalCount]).toEqual([0, 0])

  await MEDIA.search('')
  await discoverStore.getRecommendedPosts()
  const posters = () => [...MEDIA.found, ...discoverStore.recommendedPosts].map(({ poster }) => poster.user_id)
  const [somebody = ''] = discoverStore.recommendedPosts.map(({ poster }) => poster.user_id)
  expect(posters()).toContain(somebody)
  await PEOPLE.search(discoverStore.recommendedPosts[0]?.poster.name ?? '')
  expect(PEOPLE.found.map(({ id }) => id)).toContain(somebody)
  await reportStore.blockUser(somebody)
  expect(posters()).not.toContain(somebody)
  expect(posters().length).toBeGreaterThan(0)
  expect(PEOPLE.found.map(({ id }) => id)).not.toContain(somebody)
})

test('a hidden user doesn’t come back with a pending response', async () => {
  const { discoverStore } = app.stores
  await discoverStore.getRecommendedUsers()
  const id = discoverStore.recommendedUsers[0]?.user_id ?? ''
  await delay('/discover-recommended/users', 300)
  const late = discoverStore.getRecommendedUsers()
  await until(async () => (await app.askedBy('GET', '/discover-recommended/users')).length === 2)
  await discoverStore.hideRecommendedUser(id)
  await late
  await until(() => discoverStore.recommendedUsersState === 'done')
  expect(discoverStore.recommendedUsers.length).toBeGreaterThan(0)
  expect(discoverStore.recommendedUsers.map(({ user_id }) => user_id)).not.toContain(id)
})

test('recommendations load again if their first request after a return is lost', async () => {
  const { discoverStore } = app.stores
  await discoverStore.getAllRecommended()
  await app.local.fail({ method: 'GET', path: '/discover-recommended/communities', status: 500 })
  discoverStore.afterReturn()
  await until(() => discoverStore.recommendedCommunitiesState === 'error')
  await until(() => discoverStore.recommendedCommunitiesState === 'done')
  expect(await app.askedBy('GET', '/discover-recommended/users')).toHaveLength(2) // cards that are shown stay in place
})

test('the history keeps each search once, the latest first', async () => {
  const { discoverStore } = app.stores
  const entries = () => discoverStore.searchHistory.map(({ text }) => text)
  await discoverStore.postUserSearchHistory({ object_type: 'text', text: 'owl' })
  await discoverStore.postUserSearchHistory({ object_type: 'user', object_id: 'user-ben' })
  await discoverStore.postUserSearchHistory({ object_type: 'text', text: 'owl' })
  await until(() => entries().join() === 'owl,ben')
  await discoverStore.deleteUserSearchHistory(discoverStore.searchHistory[0]?.id ?? '')
  expect(entries()).toEqual(['ben'])
})
