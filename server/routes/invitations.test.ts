/** @jest-environment node */
import { notificationsOf } from '../world/notifications'
import { ask } from './rights/ask'
import { setStage } from './rights/stage'

test.each([
  ['community-invites', 'POST /communities/closed-club/invites', 'POST /communities/closed-club/users/friend/ban', {}],
  [
    'group-invites',
    'POST /group-invites/group',
    'POST /groups/group/roles',
    { roles: [{ user_id: 'friend', role: 'banned' }] },
  ],
])('%s from a user who has since been banned can’t be accepted', async (kind, invite, ban, given) => {
  const world = setStage()
  const status = async (by: string, request: string, body?: object) => (await ask(world, by, request, body)).status
  await status('friend', invite, { userIds: ['other-friend'] })
  const id = notificationsOf(world, 'other-friend')[0]?.object_id
  await status('owner', ban, given)
  expect(await status('other-friend', `POST /${kind}/${id}/accept`)).toBe(404)
  expect(notificationsOf(world, 'other-friend')).toEqual([])

  await status('owner', invite, { userIds: ['other-friend'] })
  const next = notificationsOf(world, 'other-friend')[0]?.object_id
  expect(await status('other-friend', `POST /${kind}/${next}/accept`)).toBe(200)
})
