/** @jest-environment node */
import { communities } from '../world/communities'
import { addPerson } from '../world/people'
import { sessions } from '../world/sessions'
import { World } from '../world/world'
import { ask } from './rights/ask'

test('who connects a game joins its community at that moment', async () => {
  const world = new World('http://localhost')
  const club = communities(world).get('night-owls')
  const [game] = club?.games ?? []
  for (const id of ['newcomer', 'moderator'])
    sessions(world).set(id, addPerson(world, { id, username: id, phone_number: id, phone_country_code: '1' }))
  club?.members.set('moderator', 'moderator')
  const before = Date.now()
  const token = Buffer.from('Larkspur#EUW').toString('base64url')
  await ask(world, 'newcomer', `POST /riot/verify-game/${game}`, { token })

  const { text } = await ask(world, 'moderator', 'GET /communities/night-owls/users/newcomer/overview')
  const joinedAt = Date.parse(JSON.parse(text).joinedCommunityAt)
  expect(joinedAt).toBeGreaterThanOrEqual(before)
  expect(joinedAt).toBeLessThanOrEqual(Date.now())
})
