/** @jest-environment node */
import { until } from 'app/utils/testing/until'
import { ask } from '../../routes/rights/ask'
import { listen } from '../../testing/listen'
import { enterLobby, leaveLobby, openLobby } from '../lobbies'
import { type Person, people } from '../people'
import { sessions } from '../sessions'
import { World } from '../world'
import { matchmaking, matchPeople } from './matchmaking'
import { searchOf, startSearch } from './searches'

test('a found group notifies each phone, with the time left to accept', async () => {
  const world = new World('http://localhost')
  Object.assign(matchmaking(world), { aloneMs: 100, acceptMs: 20_000 })
  const phones = ['user-ana', 'user-ben'].map((id) => {
    const person = people(world).get(id)
    if (person) sessions(world).set(id, person)
    return listen(world, id)
  })
  enterLobby(world, openLobby(world, 'user-ana'), 'user-ben')
  const search = { game_id: 'valorant-id', game_preferences: { matchTypes: ['unrated'] } }
  await ask(world, 'user-ana', 'POST /looking-for-group-event', search)
  const { id } = JSON.parse((await ask(world, 'user-ben', 'GET /looking-for-group-event')).text)
  await ask(world, 'user-ben', `POST /looking-for-group-event/${id}/roles`, { characters: ['ember'] })

  const body = 'Accept within 20 seconds to play.'
  const hear = (heard: object[]) => JSON.stringify(heard).includes(body)
  await until(() => phones.every(hear))
})

test('a search doesn’t bring back a user who was removed from a lobby', async () => {
  const world = new World('http://localhost')
  for (const id of ['user-ana', 'user-ben']) sessions(world).set(id, people(world).get(id) as Person)
  enterLobby(world, openLobby(world, 'user-ana'), 'user-ben')
  await ask(world, 'user-ana', 'POST /lobby-users/user-ben/kick')
  const search = { game_id: 'valorant-id', game_preferences: { matchTypes: ['unrated'] } }
  for (const id of ['user-ana', 'user-ben']) await ask(world, id, 'POST /looking-for-group-event', search)
  const { text } = await ask(world, 'user-ben', 'GET /looking-for-group-event') // users are matched after each response
  expect(JSON.parse(text).status).toBe('pending')
})

test('a user who becomes due during matching is matched by the next timer', async () => {
  const world = new World('http://localhost')
  matchmaking(world).aloneMs = 20
  sessions(world).set('ana', { id: 'user-ana' } as Person)
  startSearch(world, ['user-ana'], 'valorant-id', { matchTypes: ['unrated'] })
  const { now } = Date
  let late = 0
  const clock = jest.spyOn(Date, 'now').mockImplementation(() => now() + 30 * late++)
  matchPeople(world)
  clock.mockRestore()
  await until(() => searchOf(world, 'user-ana')?.status === 'accept-pending')
})

const [ana, ben, seeded] = ['user-ana', 'user-ben', 'user-milo']
test.each<[string, boolean, string[], (world: World) => void]>([
  [
    'a user who searches alone joins somebody’s lobby',
    false,
    [ana],
    (world) => enterLobby(world, openLobby(world, ben), ana),
  ],
  [
    'a user who searches alone opens a lobby, which others join',
    true,
    [ana],
    (world) => enterLobby(world, openLobby(world, ana), ben),
  ],
  ['a lobby ends', false, [ana, ben], (world) => [ana, ben].map((one) => leaveLobby(world, one))],
  ['a member leaves the lobby', false, [ana, ben], (world) => leaveLobby(world, ben)],
  ['a seeded person searches in an old lobby', true, [seeded], () => {}],
])('%s, and the search continues: %s', (_, goesOn, people, change) => {
  const world = new World('http://localhost')
  for (const id of [ana, ben]) sessions(world).set(id, { id } as Person)
  const [leader = '', ...others] = people
  if (others.length) for (const other of others) enterLobby(world, openLobby(world, leader), other)
  startSearch(world, people, 'valorant-id', { matchTypes: ['unrated'] })
  change(world)
  matchPeople(world)
  expect(searchOf(world, leader) !== undefined).toBe(goesOn)
})
