import { until } from 'app/utils/testing/until'
import { storesForEachTest } from '../testing/start-stores'

afterEach(() => jest.restoreAllMocks())
const app = storesForEachTest('ana')
beforeEach(async () => {
  await app.stores.groupStore.getUserGroups()
})

const names = () => app.stores.groupStore.groupsArr.map(({ name }) => name)

test('reloading groups keeps what an open page has loaded, and drops former groups', async () => {
  const { groupStore } = app.stores
  const group = groupStore.getGroup('night-shift')
  expect(group?.hasPermission('manage_group')).toBe(false) // until the server has said so
  await group?.fetchDataForGroupScreen()
  const nova = await app.signInElsewhere('nova_k')
  await nova.groupStore.getUserGroups()
  await nova.groupStore.getGroup('night-shift')?.updateGroup({ name: 'Late Shift' })
  await groupStore.getUserGroups()
  expect(group).toMatchObject({ name: 'Late Shift', info: { membersCount: 4 } })
  expect(group?.hasPermission('manage_group')).toBe(true)

  await nova.groupStore.getGroup('night-shift')?.kickGroupMember('user-ana')
  await groupStore.getUserGroups()
  expect(names()).toEqual(['Sunday Squad', 'Couch Co-op'])
})

test('a group stays after a server error, and goes if access is refused', async () => {
  const { groupStore } = app.stores
  await app.local.fail({ method: 'GET', path: '/groups/couch-co-op', status: 500 })
  await groupStore.getUserGroup('couch-co-op')
  expect(names()).toContain('Couch Co-op')
  await app.local.fail({ method: 'GET', path: '/groups/couch-co-op', status: 403 })
  await groupStore.getUserGroup('couch-co-op')
  expect(names()).not.toContain('Couch Co-op')
})

test('retrying a creation whose response was lost makes one group, with the latest name', async () => {
  const { groupStore } = app.stores
  const create = (name: string, isTriedAgain: boolean) =>
    groupStore.createGroup(name, false, undefined, 'key', isTriedAgain)
  await app.local.fail({ method: 'POST', path: '/groups', status: 0, afterwards: true, times: 2 })
  expect(await create('Lads', false)).toMatchObject({ kind: 'cannot-connect' })
  await until(() => names().includes('Lads'))
  await app.local.fail({ method: 'POST', path: '/groups/*', status: 500, times: 2 })
  expect([(await create('Lasses', true)).kind, (await create('Lasses', true)).kind]).toEqual(['server', 'ok'])
  await groupStore.getUserGroups()
  expect(names().slice(3)).toEqual(['Lasses'])
})

test('groups load again if the first request after a return is lost', async () => {
  const { groupStore } = app.stores
  const nova = await app.signInElsewhere('nova_k')
  await nova.groupStore.getUserGroups()
  await nova.groupStore.getGroup('night-shift')?.updateGroup({ name: 'Late Shift' })
  await app.local.fail({ method: 'GET', path: '/groups', status: 500 })
  await groupStore.loadForUser()
  expect(names()).not.toContain('Late Shift')
  await until(() => names().includes('Late Shift'))
})

test('a user banned from a group loses it and its chat', async () => {
  const { directMessageStore, groupStore } = app.stores
  await directMessageStore.getAllDMContexts()
  expect(groupStore.getGroup('night-shift')?.unreadDMCount).toBe(2)
  const nova = await app.signInElsewhere('nova_k')
  await nova.groupStore.getUserGroups()
  await nova.groupStore.getGroup('night-shift')?.setGroupMemberRole('user-ana', 'banned')
  await groupStore.refreshGroup('night-shift')
  await until(() => !groupStore.getChat('night-shift'))
  expect(names()).not.toContain('Night Shift')
})

test.each([1, 9])('new posts show on top of the feed, and the next page still follows (%d new)', async (count) => {
  const { navigationStore } = app.stores
  const page = navigationStore.getOrCreateGroupScreen('page', 'sunday-squad')
  await page.fetchGroupActivityFeed()
  expect(page.groupFeed).toHaveLength(7)
  const ben = await app.signInElsewhere('ben')
  const news = Array.from({ length: count }, (_, at) => `News ${at}`)
  for (const text of news) await ben.mediaStore.postMedia({ text, group_id: 'sunday-squad' })
  await page.showNewPosts()
  await page.fetchGroupActivityFeed()
  expect(page.groupFeed.slice(0, count).map(({ text }) => text)).toEqual(news.reverse())
  expect(new Set(page.groupFeed.map(({ id }) => id)).size).toBe(10 + count)
})

test.each([0, 2])(
  'posts deleted elsewhere don’t bring older ones to the top of the feed, nor hide them from the next page (%d new)',
  async (count) => {
    const page = app.stores.navigationStore.getOrCreateGroupScreen('page', 'sunday-squad')
    await page.fetchGroupActivityFeed()
    const before = page.groupFeed.map(({ id }) => id)
    for (const { id, poster } of page.groupFeed.slice(0, 2)) {
      const author = await app.signInElsewhere(poster.name ?? '')
      expect(await author.environment.api.deleteUserMedia(id)).toMatchObject({ kind: 'ok' })
    }
    const ben = await app.signInElsewhere('ben')
    for (let at = 0; at < count; at++) await ben.mediaStore.postMedia({ text: `${at}`, group_id: 'sunday-squad' })
    await page.showNewPosts()
    expect(page.groupFeed.map(({ id }) => id).slice(count)).toEqual(before)
    await page.fetchGroupActivityFeed()
    expect(page.groupFeed).toHaveLength(10 + count)
  },
)

test('all posts that an empty group gets can be reached', async () => {
  const page = app.stores.navigationStore.getOrCreateGroupScreen('page', 'couch-co-op')
  await page.fetchGroupActivityFeed()
  const cara = await app.signInElsewhere('cara')
  for (let at = 0; at < 9; at++) await cara.mediaStore.postMedia({ text: `${at}`, group_id: 'couch-co-op' })
  await page.showNewPosts()
  await page.fetchGroupActivityFeed()
  expect(page.groupFeed).toHaveLength(9)
})

test('an invitation that another device accepted counts as accepted, a withdrawn one doesn’t', async () => {
  const { groupStore } = app.stores
  const ben = await app.signInElsewhere('ben')
  await ben.groupStore.getUserGroups()
  const invite = async () => {
    await ben.groupStore.sendGroupInvites('five-stack', ['user-ana'])
    const group = ben.groupStore.getGroup('five-stack')
    await group?.getGroupInvitedMembers()
    return group?.invitedMembers[0]?.group_invite_id ?? ''
  }
  const id = await invite()
  const phone = await app.signInElsewhere('ana')
  await phone.groupStore.acceptGroupInvite(id, 'five-stack')
  await groupStore.getUserGroups()
  expect(await groupStore.acceptGroupInvite(id, 'five-stack')).toEqual({ kind: 'ok' })

  groupStore.clearUserData()
  expect(await groupStore.acceptGroupInvite('withdrawn', 'other')).toMatchObject({ kind: 'not-found' })
})

test('an invitation that the server skips is reported as not sent', async () => {
  const { groupStore } = app.stores
  await groupStore.getUserGroups()
  const group = groupStore.getGroup('sunday-squad')
  await group?.getGroupMembers()
  const { user_id = '' } = group?.members.find(({ username }) => username !== 'ana') ?? {}
  await group?.setGroupMemberRole(user_id, 'banned')
  expect(await groupStore.sendGroupInvites('sunday-squad', ['user-milo'])).toMatchObject({ kind: 'ok' })
  expect(await groupStore.sendGroupInvites('sunday-squad', ['user-milo', user_id])).toMatchObject({
    code: 'NOT_INVITED',
  })
})

test('leaving a group ends its open pages, but not one opened later', async () => {
  const { groupStore, navigationStore } = app.stores
  const open = navigationStore.getOrCreateGroupScreen('open', 'night-shift')
  await groupStore.leaveGroup('night-shift')
  expect(open.hasEnded).toBe(true)
  expect(navigationStore.getOrCreateGroupScreen('later', 'night-shift').hasEnded).toBe(false)
})

test('a group that was left doesn’t come back with a response that was pending', async () => {
  const { environment, groupStore } = app.stores
  const older = await environment.api.getGroup('night-shift')
  const leaving = groupStore.leaveGroup('night-shift')
  jest.spyOn(environment.api, 'getGroup').mockReturnValueOnce(leaving.then(() => older))
  await groupStore.getUserGroup('night-shift')
  expect(names()).not.toContain('Night Shift')
})

test('an unreadable play session is dropped, and the others stay', async () => {
  const { environment, navigationStore } = app.stores
  const page = navigationStore.getOrCreateGroupScreen('page', 'sunday-squad')
  const result = await environment.api.fetchGroupPlaySessions('sunday-squad')
  if (result.kind !== 'ok') throw new Error(result.kind)
  const [first, ...others] = result.data
  const broken = { ...first, users: 'none' } as never
  jest.spyOn(console, 'error').mockImplementation()
  jest.spyOn(environment.api, 'fetchGroupPlaySessions').mockResolvedValue({ kind: 'ok', data: [broken, ...others] })
  await page.fetchGroupPlaySessions()
  expect(page.groupPlaySessions.map(({ userMatches }) => userMatches.length)).toEqual([2, 0, 4])
})
