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

test('each lobby invitation and join request notifies the user who can answer it, once', () => {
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
  // A repeated request causes no second alert.
  expect(heardBy('user-ana')?.map(([title]) => title)).toEqual(['<b>rowan</b> wants to join your lobby'])
})

test('a user removed from a lobby can return only by invitation', async () => {
  const world = setStage()
  const status = async (by: string, request: string, body?: object) => (await send(world, by, request, body)).status
  await status('owner', 'POST /lobby-users/friend/kick')
  expect(await status('friend', 'POST /lobby/lobby/join')).toBe(403)
  expect(await status('friend', 'POST /lobby/lobby/join-request')).toBe(403)
  await status('owner', 'POST /lobby-request', { userIds: ['friend'] })
  expect(await status('friend', 'POST /lobby/lobby/join')).toBe(200)
})

test('leaving a lobby on one device notifies the others', async () => {
  const world = setStage()
  const heard = listen(world, 'friend')
  await send(world, 'friend', 'POST /lobby/leave')
  expect(heard).toContainEqual({ data: { data_push_type: 'lobby_leave' } })
})

test('joining a lobby shows a notification until the account is deleted; muted users join silently', () => {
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
