/** @jest-environment node */
import { provenBirthdays } from '../world/age-checks'
import { communities } from '../world/communities'
import { participants } from '../world/event-entries'
import { punish } from '../world/penalties'
import { addPerson } from '../world/people'
import { sessions } from '../world/sessions'
import { World } from '../world/world'
import { ask } from './rights/ask'

test('a user who connects a game joins its community at that moment', async () => {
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

const DAY = 86_400_000
const yearsAgo = (years: number) => new Date(Date.now() - years * 366 * DAY)
const CS2 = 'cls0mm1kc03aj0qnuaahh10tw'

test.each<[string, string, string, string, [boolean, boolean], (world: World) => void]>([
  ['a new user', 'valorant-id', 'night-owls', 'long-run', [true, true], () => {}],
  [
    'a banned user',
    'valorant-id',
    'night-owls',
    'long-run',
    [false, false],
    (world) => {
      const club = communities(world).get('night-owls')
      if (club) punish(world, club, { type: 'ban', person: 'player', by: 'user-rowan' })
    },
  ],
  [
    'an adult',
    CS2,
    'last-orders',
    'late-rounds',
    [true, true],
    (world) => provenBirthdays(world).set('player', yearsAgo(40)),
  ],
  [
    'a 14-year-old',
    CS2,
    'last-orders',
    'late-rounds',
    [false, false],
    (world) => provenBirthdays(world).set('player', yearsAgo(14)),
  ],
  ['a user of unproven age', CS2, 'last-orders', 'late-rounds', [false, false], () => {}],
])('%s who connects the game %s joins %s and its event %s: %j', async (_, game, club, event, expected, prepare) => {
  const world = new World('http://localhost')
  const player = addPerson(world, { id: 'player', username: 'player', phone_number: '1', phone_country_code: '1' })
  sessions(world).set('player', player)
  prepare(world)
  const token = Buffer.from('Larkspur#EUW').toString('base64url')
  expect((await ask(world, 'player', `POST /riot/verify-game/${game}`, { token })).status).toBe(200)
  const isIn = [
    communities(world).get(club)?.members.has('player'),
    participants.has(world, `event-${event}`, 'player'),
  ]
  expect(isIn).toEqual(expected)
})
