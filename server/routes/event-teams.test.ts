/** @jest-environment node */
import { listen } from '../testing/listen'
import { eventTeams } from '../world/event-teams'
import { notificationsOf } from '../world/notifications'
import { type Person, people } from '../world/people'
import { ask } from './rights/ask'
import { setStage } from './rights/stage'

test.each([
  ['a new name', 'PATCH /event-teams/team/name', { name: 'Owls' }],
  ['the end', 'DELETE /event-teams/team', undefined],
])('%s of a team reloads the open pages of its leader, members and invited users', async (_, request, given) => {
  const world = setStage()
  const heard = ['owner', 'friend', 'stranger'].map((member) => listen(world, member))
  expect((await ask(world, 'owner', request, given)).status).toBe(200)
  const reload = { data: { data_push_type: 'event_team_updated', event_id: 'event' } }
  for (const messages of heard) expect(messages).toContainEqual(reload)
})

test('deleting an account leaves its team and notifies the other members', async () => {
  const world = setStage()
  const { phone_number, phone_country_code } = people(world).get('friend') as Person
  await ask(world, 'friend', 'POST /users/friend/delete-user', { phone_number, phone_country_code })
  expect([...(eventTeams(world).get('team')?.members ?? [])]).toEqual(['owner'])
  expect(notificationsOf(world, 'owner').map(({ title_text }) => title_text)).toContain(
    '<b>Somebody</b> left your team <b>Team</b>',
  )
})
