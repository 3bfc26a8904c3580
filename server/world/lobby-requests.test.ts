/** @jest-environment node */
import { ask as send } from '../routes/rights/ask'
import { setStage } from '../routes/rights/stage'
import { listen } from '../testing/listen'
import { enterLobby, openLobby } from './lobbies'
import { addLobbyRequest } from './lobby-requests'
import { setMuted } from './mutes'
import { notifications, notificationsOf } from './notifications'
import { deletePerson, type Person, people } from './people'
import { sessions } from './sessions'
import { World } from './world'

test('every invitation and every wish to join reaches the one who may answer it, once', () => {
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
    '<b>ben</b> invited you to a lobby',
    '<b>ana</b> invited you to a lobby',
  ])

  ask('user-rowan', 'user-rowan')
  ask('user-rowan', 'user-rowan')
  // One alert for one request, whichever of the two messages is answered.
  expect(heardBy('user-ana')?.map(([title]) => title)).toEqual(['<b>rowan</b> wants to join your lobby'])
})

test('who was removed from a lobby comes back only by an invitation', async () => {
  const world = setStage()
  const status = async (by: string, request: string, body?: object) => (await send(world, by, request, body)).status
  await status('owner', 'POST /lobby-users/friend/kick')
  expect(await status('friend', 'POST /lobby/lobby/join')).toBe(403)
  expect(await status('friend', 'POST /lobby/lobby/join-request')).toBe(403)
  await status('owner', 'POST /lobby-request', { userIds: ['friend'] })
  expect(await status('friend', 'POST /lobby/lobby/join')).toBe(200)
})

test('who leaves a lobby on one device is out of it on the others', async () => {
  const world = setStage()
  const heard = listen(world, 'friend')
  await send(world, 'friend', 'POST /lobby/leave')
  expect(heard).toContainEqual({ data: { data_push_type: 'lobby_leave' } })
})

test('who joins is heard of, until they delete their account; whom somebody has muted only shows in the lobby', () => {
  const world = new World('http://localhost', 'bare')
  const [ana, ben] = ['user-ana', 'user-ben'].map((id) => people(world).get(id)) as [Person, Person]
  const lobby = openLobby(world, ana.id)
  enterLobby(world, lobby, ben.id)
  const titles = () => notificationsOf(world, ana.id).map(({ title_text }) => title_text)
  expect(titles()).toEqual(['<b>ben</b> joined your lobby'])
  deletePerson(world, ben)
  expect(titles()).toEqual([])

  setMuted(world, ana, 'user', 'user-cara', true)
  sessions(world).set('phone', ana)
  const heard = listen(world, 'phone')
  enterLobby(world, lobby, 'user-cara')
  expect([titles(), heard]).toEqual([[], [{ data: { notification_type: 'lobby_join', from_user_id: 'user-cara' } }]])
})
