import { startStores } from '../testing/start-stores'

test('transferring ownership succeeds if the response is lost, and the former owner can’t undo it', async () => {
  const app = await startStores()
  await app.signIn('ana')
  const { communitySettingsStore: store } = app.stores
  await store.setCommunity('healers-union')
  await store.changeCommunityMemberRole('healers-union', [{ user_id: 'user-cara', role: 'admin' }])
  await app.local.fail({ method: 'POST', path: '*/transfer-ownership/*', status: 0, afterwards: true })
  expect((await store.transferOwnership('healers-union', 'user-cara')).kind).toBe('ok')
  expect(store.owner?.username).toBe('cara')
  expect(store.community?.userRole).toBe('admin')
  expect(store.checkCommunityPermissions('transfer_ownership')).toBe(false)
  expect((await store.transferOwnership('healers-union', 'user-ana')).kind).toBe('forbidden')
  await app.stop()
})
