import { until } from 'app/utils/testing/until'
import { storesForEachTest } from '../testing/start-stores'

const app = storesForEachTest('ana')

test('a report counts only if the server accepted it, and only for the user who sent it', async () => {
  const { reportStore, userStore } = app.stores
  reportStore.openReportMenu({ user: { user_id: 'user-ben', username: 'ben' } })

  await app.local.fail({ method: 'POST', path: '/report-user/*', status: 500, times: 2 })
  await reportStore.reportUser('user-ben', { category: 'spam' })
  expect(reportStore.hasReported('user-ben')).toBe(false)
  await reportStore.reportUser('user-ben', { category: 'spam' })
  expect(reportStore.hasReported('user-ben')).toBe(true)

  await userStore.logout()
  expect(reportStore.hasReported('user-ben')).toBe(false)
})

test('a blocked user disappears from all open pages and a loading feed, and returns to threads when unblocked', async () => {
  const { contentStore, environment, navigationStore, reportStore } = app.stores
  const club = navigationStore.getOrCreateCommunityScreen('club', 'aerial-academy')
  await club.fetchCommunityMedia()
  const [post] = club.communityMedia
  expect(post?.poster.name).toBe('rook')
  const own = navigationStore.getOrCreateCommentsScreen('own', 'user-media', post?.id ?? '')
  const thread = navigationStore.getOrCreateCommentsScreen('thread', 'user-media', 'post-1')
  await contentStore.fetchHomeFeed()
  await until(() => own.isObjectLoaded && thread.areCommentsLoaded)
  const names = () => [
    ...contentStore.homeFeed.content.flatMap((item) => ('poster' in item ? item.poster.name : [])),
    ...club.communityMedia.map(({ poster }) => poster.name),
    ...thread.comments.map(({ commentor }) => commentor.name),
  ]
  const before = names()
  expect(before.filter((name) => name === 'nova_k')).toHaveLength(2)

  const older = await environment.api.fetchHomeFeed()
  let answer = () => {}
  jest
    .spyOn(environment.api, 'fetchHomeFeed')
    .mockReturnValueOnce(new Promise((resolve) => (answer = () => resolve(older))))
  const loading = contentStore.fetchHomeFeed()
  for (const name of ['rook', 'nova_k']) await reportStore.blockUser(`user-${name}`)
  const others = before.filter((name) => !['rook', 'nova_k'].includes(name))
  expect(names()).toEqual(others)
  expect([own.isObjectGone, thread.isObjectGone]).toEqual([true, false])
  answer()
  await loading
  expect(names()).not.toContain('nova_k')

  await app.local.fail({ method: 'GET', path: '/comments/*', status: 500, times: 4 }) // both pages, twice each
  for (const name of ['rook', 'nova_k'])
    await navigationStore.getOrCreateUserProfileScreen(name, `user-${name}`).unblockUser()
  await until(() => !own.isObjectGone && thread.comments.some(({ commentor }) => commentor.name === 'nova_k'))
})
