import { startStores } from '../testing/start-stores'

let app: Awaited<ReturnType<typeof startStores>>
beforeEach(async () => {
  app = await startStores()
  await app.signIn('ana')
})
afterEach(() => app.stop())

test('an owner makes a friend a member', async () => {
  const store = app.stores.communitySettingsStore
  await store.setCommunity('healers-union')
  expect(
    (await store.changeCommunityMemberRole(store.communityId ?? '', [{ user_id: 'user-ben', role: 'member' }])).kind,
  ).toBe('ok')
  await store.fetchCommunityUsers()
  expect(store.communityUsers.map(({ username }) => username)).toContain('ben')
})

test('what comes late about the last community does not show in the next one', async () => {
  const store = app.stores.communitySettingsStore
  await store.setCommunity('healers-union')
  await app.local.fail({ method: 'GET', path: '/communities/healers-union/users', delayMs: 300 })
  const late = store.fetchCommunityUsers()
  await store.setCommunity('night-owls')
  expect((await late).kind).toBe('stale')
  expect(store.communityUsers).toHaveLength(0)
  expect(store.community?.name).toBe('Night Owls')
})
