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
])('open pages show %s of a team to members, its leader elsewhere, and who is invited', async (_, request, given) => {
  const world = setStage()
  const heard = ['owner', 'friend', 'stranger'].map((member) => listen(world, member))
  expect((await ask(world, 'owner', request, given)).status).toBe(200)
  const reload = { data: { data_push_type: 'event_team_updated', event_id: 'event' } }
  for (const messages of heard) expect(messages).toContainEqual(reload)
})

test('who deletes their account leaves their team, whose others hear of it', async () => {
  const world = setStage()
  const { phone_number, phone_country_code } = people(world).get('friend') as Person
  await ask(world, 'friend', 'POST /users/friend/delete-user', { phone_number, phone_country_code })
  expect([...(eventTeams(world).get('team')?.members ?? [])]).toEqual(['owner'])
  expect(notificationsOf(world, 'owner').map(({ title_text }) => title_text)).toContain(
    '<b>Somebody</b> left your team <b>Team</b>',
  )
})
