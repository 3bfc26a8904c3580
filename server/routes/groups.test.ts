/** @jest-environment node */

import { listen } from '../testing/listen'
import { conversations } from '../world/conversations'
import { chatOf, groups } from '../world/groups'
import { forgetEverywhere, type World } from '../world/world'
import { ask } from './rights/ask'
import { setStage } from './rights/stage'

let world: World
beforeEach(() => {
  world = setStage()
})

const send = (role: string, request: string, body?: object) => ask(world, role, request, body)

const news = { data: { data_push_type: 'group_updated', group_id: 'group' } }

test.each([
  ['leaves', 'friend', 'POST /groups/group/leave', {}],
  ['is removed', 'owner', 'DELETE /groups/group/roles/friend', {}],
  ['is banned', 'owner', 'POST /groups/group/roles', { roles: [{ user_id: 'friend', role: 'banned' }] }],
  ['sees the group deleted', 'owner', 'DELETE /groups/group', {}],
])('a member who %s loses the group’s page, posts and chat, and is notified', async (_, by, request, body) => {
  const group = groups(world).get('group')
  if (!group) throw new Error('no group')
  const { id } = chatOf(world, group)
  const heard = listen(world, 'friend')
  expect((await send(by, request, body)).ok).toBe(true)
  for (const lost of ['/groups/group', '/user-media/group-post', `/dm-contexts/${id}`, `/dm-contexts/${id}/dms`])
    expect([lost, (await send('friend', `GET ${lost}`)).ok]).toEqual([lost, false])
  expect(heard).toContainEqual(news)
})

test('a group’s next owner is notified when the owner deletes their account', async () => {
  const heard = listen(world, 'friend')
  forgetEverywhere(world, 'owner')
  expect(heard).toContainEqual(news)
  expect((await send('friend', 'GET /groups/group/permissions')).text).toContain('delete_group')
})

test('a banned user can’t be invited until the ban is lifted', async () => {
  const invite = async () => (await send('owner', 'POST /group-invites/group', { userIds: ['moderator'] })).text
  expect(await invite()).toBe('[]')
  await send('owner', 'DELETE /groups/group/roles/moderator')
  expect(await invite()).toContain('"user_id":"moderator"')
})

test('a group’s chat is renamed and deleted with the group', async () => {
  const { id } = JSON.parse((await send('owner', 'GET /groups/group/dm-context')).text)
  const form = new FormData()
  form.set('name', '  The   Owls ')
  await send('owner', 'POST /groups/group', form)
  expect(conversations(world).get(id)?.name).toBe('The Owls')
  await send('owner', 'DELETE /groups/group')
  expect(conversations(world).has(id)).toBe(false)
})
