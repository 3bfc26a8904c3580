import { until } from 'app/utils/testing/until'
import { storesForEachTest } from '../testing/start-stores'

const app = storesForEachTest('ana')

test('an owner makes a friend a member', async () => {
  const store = app.stores.communitySettingsStore
  await store.setCommunity('healers-union')
  expect(
    (await store.changeCommunityMemberRole(store.communityId ?? '', [{ user_id: 'user-ben', role: 'member' }])).kind,
  ).toBe('ok')
  await store.fetchCommunityUsers()
  expect(store.communityUsers.map(({ username }) => username)).toContain('ben')
})

test('late responses for one community don’t show in the next one', async () => {
  const store = app.stores.communitySettingsStore
  await store.setCommunity('healers-union')
  await app.local.fail({ method: 'GET', path: '/communities/healers-union/users', delayMs: 300 })
  const late = store.fetchCommunityUsers()
  await store.setCommunity('night-owls')
  expect((await late).kind).toBe('stale')
  expect(store.communityUsers).toHaveLength(0)
  expect(store.community?.name).toBe('Night Owls')
})

test('a change shows even if the community fails to reload at first', async () => {
  const store = app.stores.communitySettingsStore
  await store.setCommunity('healers-union')
  await app.local.fail({ method: 'GET', path: '/communities/healers-union', status: 500 })
  await store.updateCommunity({ community_id: 'healers-union', is_private: 1 })
  await until(() => Boolean(store.community?.is_private))
})

test('a penalty succeeds if its response is lost, but not if the report was already settled', async () => {
  const store = app.stores.communitySettingsStore
  const id = 'healers-union'
  await store.setCommunity(id)
  await store.fetchReviewActions()
  const [onMilo, onGuide] = store.communityReports
  const answerLost = { method: 'POST', path: `/communities/${id}/user-reports/*`, status: 0, afterwards: true }
  await app.local.fail(answerLost)
  expect((await store.communityReportTakeAction(id, onMilo?.id ?? '', 'timeout')).kind).toBe('ok')

  const colleague = (await app.signInElsewhere('sunny-side')).communitySettingsStore
  expect((await colleague.communityReportDismiss(id, onGuide?.id ?? '')).kind).toBe('forbidden') // it is about her
  expect((await store.communityReportDismiss(id, onGuide?.id ?? '')).kind).toBe('ok')
  expect((await store.communityReportTakeAction(id, onGuide?.id ?? '', 'ban')).kind).toBe('not-found')
})

test('a user’s penalties stay known when another user’s are loaded', async () => {
  const store = app.stores.communitySettingsStore
  await store.setCommunity('healers-union')
  for (const id of ['user-bramble', 'user-bramble', 'user-tjark']) await store.fetchViolationLogs('healers-union', id)
  expect(store.violationLogs.filter(({ user_id }) => user_id === 'user-bramble')).toHaveLength(1)
})
