/** @jest-environment node */
import { enterLobby, openLobby } from './lobbies'
import { addLobbyRequest } from './lobby-requests'
import { notifications } from './notifications'
import { World } from './world'

test('every invitation and every repeated wish to join reaches the one who may answer it', () => {
  const world = new World('http://localhost', 'bare')
  const lobby = openLobby(world, 'user-ana')
  enterLobby(world, lobby, 'user-ben')
  const ask = (person: string, sender: string) => addLobbyRequest(world, lobby, person, sender)
  const heardBy = (person: string) =>
    notifications(world)
      .get(person)
      ?.filter(({ category }) => category === 'Request')
      .map(({ title_text, object_id }) => [title_text, object_id])

  ask('user-cara', 'user-ana')
  ask('user-cara', 'user-ben')
  expect(heardBy('user-cara')?.map(([title]) => title)).toEqual([
    'ben invited you to a lobby',
    'ana invited you to a lobby',
  ])

  ask('user-rowan', 'user-rowan')
  ask('user-rowan', 'user-rowan')
  const [first, second] = heardBy('user-ana') ?? []
  expect(first?.[0]).toBe('rowan wants to join your lobby')
  expect(second).toEqual(first) // one request, whichever of the two messages is answered
})
