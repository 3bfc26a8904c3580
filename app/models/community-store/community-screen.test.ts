import { until } from 'app/utils/testing/until'
import { storesForEachTest } from '../testing/start-stores'

const app = storesForEachTest('ana', 'full')

const open = (id: string) => app.stores.navigationStore.getOrCreateCommunityScreen(`key of ${id}`, id)

test('a page counts as loaded even if some of its first requests fail or return invalid records', async () => {
  await app.local.fail({ method: 'GET', path: '/communities/*/achievements', status: 500 })
  await app.local.fail({ method: 'GET', path: '/communities/*/action-buttons', status: 200, body: { store: 7 } })
  await app.local.fail({
    method: 'GET',
    path: '/communities/*/spotlight-users',
    status: 200,
    body: { groupsWithUsers: 7 },
  })
  const page = open('aerial-academy')
  expect(page.loaded).toBe(false)
  await until(() => page.loaded)
  expect(page.community?.name).toBe('Aerial Academy')
  expect(page.showAllCommunityMembers).toBe(false)
  expect(app.stores.communityStore.checkCommunityPermissions('aerial-academy', 'send_community_invite')).toBe(true)
})

test('a post written while pages load is neither missed nor shown twice', async () => {
  await app.local.posts(900)
  const page = open('night-owls')
  const ids = () => page.communityMedia.map(({ id }) => id)
  await page.fetchCommunityMedia()
  expect(ids()).toHaveLength(20)

  const { api } = app.stores.environment
  const write = (text: string) => api.postMedia({ community_id: 'night-owls', text })
  await write('One')
  await page.fetchCommunityMedia()
  expect(ids()).toHaveLength(39)
  expect(new Set(ids()).size).toBe(39)

  await app.local.fail({ method: 'GET', path: '/communities/*/media', delayMs: 200 })
  void page.fetchCommunityMedia()
  await write('Two')
  await page.showNewMedia()
  expect(page.communityMedia.slice(0, 2).map(({ text }) => text)).toEqual(['Two', 'One'])
})

test('a response for a closed page is ignored', async () => {
  await app.local.fail({ method: 'GET', path: '/communities/*/media', delayMs: 200 })
  const page = open('night-owls')
  const loading = page.fetchCommunityMedia()
  app.stores.navigationStore.removeCommunityScreen(page.key)
  expect(await loading).toEqual({ kind: 'stale' })
})

test('a community that was left on another device can be joined again', async () => {
  const { communityStore } = app.stores
  await until(() => communityStore.hasJoinedCommunity('night-owls'))
  const phone = await app.signInElsewhere('ana')
  await phone.communityStore.leaveCommunity('night-owls')
  await open('night-owls').fetchCommunity()
  await until(() => !communityStore.hasJoinedCommunity('night-owls'))
})
