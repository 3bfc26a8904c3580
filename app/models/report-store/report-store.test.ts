import { startStores } from '../testing/start-stores'

test('only a report that the server took counts, and only for the user who sent it', async () => {
  const app = await startStores()
  await app.signIn('ana')
  const { reportStore, userStore } = app.stores
  reportStore.openReportMenu({ user: { user_id: 'user-ben', username: 'ben' } })

  await app.local.fail({ method: 'POST', path: '/report-user/*', status: 500, times: 2 })
  await reportStore.reportUser('user-ben', { category: 'spam' })
  expect(reportStore.hasReported('user-ben')).toBe(false)
  await reportStore.reportUser('user-ben', { category: 'spam' })
  expect(reportStore.hasReported('user-ben')).toBe(true)

  await userStore.logout()
  expect(reportStore.hasReported('user-ben')).toBe(false)
  await app.stop()
})
