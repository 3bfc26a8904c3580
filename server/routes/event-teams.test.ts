/** @jest-environment node */
import { listen } from '../testing/listen'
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
