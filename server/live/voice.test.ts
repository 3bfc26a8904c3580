/** @jest-environment node */
import { once } from 'node:events'
import { createServer } from 'node:http'
import type { AddressInfo } from 'node:net'
import { WebSocket } from 'ws'
import { serveSockets } from '../sockets'
import { leaveConversation, openConversation } from '../world/conversations'
import type { Person } from '../world/people'
import { endSession, sessions } from '../world/sessions'
import { World } from '../world/world'
import { voicePass } from './voice'

const world = new World('http://localhost')
for (const id of ['ana', 'ben', 'cara', 'dan']) sessions(world).set(id, { id } as Person)
const lobby = openConversation(world, ['ana', 'ben', 'cara', 'dan'])
const pass = (person: string, channel = lobby.id) => voicePass(world, channel, person)
const server = createServer()
const setHeartbeat = jest.spyOn(globalThis, 'setInterval').mockReturnValue(0 as never)
const sockets = serveSockets(server, () => world)
const [beat] = setHeartbeat.mock.calls[0] as [() => void]
setHeartbeat.mockRestore()
beforeAll(() => once(server.listen(0, '127.0.0.1'), 'listening'))
afterAll(() => {
  sockets.drop()
  server.close()
})

/** Joins a channel. `next` returns the messages to this member in order, then the socket's close code. */
async function enter(user: string, token: string, channel = lobby.id, autoPong = true) {
  const socket = new WebSocket(`ws://127.0.0.1:${(server.address() as AddressInfo).port}/voice`, { autoPong })
  const heard: unknown[] = []
  const waiting: ((message: unknown) => void)[] = []
  const hear = (message: unknown) => (waiting.shift() ?? ((late) => heard.push(late)))(message)
  socket.on('message', (data) => hear(JSON.parse(String(data))))
  socket.on('close', (code) => hear(code))
  await once(socket, 'open')
  const say = (message: object) => socket.send(JSON.stringify(message))
  say({ join: channel, user, token })
  return {
    say,
    leave: () => socket.close(),
    /** Resolves once the next heartbeat has arrived. */
    ping: () => once(socket, 'ping'),
    next: async () => heard.shift() ?? new Promise((done) => waiting.push(done)),
  }
}

test('a voice channel admits only users with its token, and delivers messages only to their recipients', async () => {
  const ana = await enter('ana', pass('ana'))
  expect(await ana.next()).toEqual({ members: [] })
  const ben = await enter('ben', pass('ben'))
  expect(await ben.next()).toEqual({ members: ['ana'] })
  expect(await ana.next()).toEqual({ joined: 'ben' })

  for (const token of [pass('ben'), pass('cara', 'other'), ''])
    expect(await (await enter('cara', token)).next()).toBe(4003)

  const dansPass = pass('dan')
  leaveConversation(world, lobby, 'dan')
  expect(await (await enter('dan', dansPass)).next()).toBe(4009)

  const cara = await enter('cara', pass('cara'))
  expect(await cara.next()).toEqual({ members: ['ana', 'ben'] })
  ana.say({ to: 'cara', text: 'psst' })
  ana.say({ text: 'hello', from: 'ben' })
  expect(await cara.next()).toEqual({ from: 'ana', text: 'psst' })
  expect(await ben.next()).toEqual({ joined: 'cara' })
  expect(await ben.next()).toEqual({ from: 'ana', text: 'hello' })

  const benElsewhere = await enter('ben', pass('ben'))
  expect(await ben.next()).toBe(4009)
  expect(await benElsewhere.next()).toEqual({ members: ['ana', 'cara'] })
  benElsewhere.leave()
  for (const message of [{ joined: 'cara' }, { left: 'ben' }, { joined: 'ben' }, { left: 'ben' }])
    expect(await ana.next()).toEqual(message)
})

test('former members and unresponsive clients are removed from the call', async () => {
  const lobby = openConversation(world, ['ana', 'ben', 'cara'])
  const ana = await enter('ana', pass('ana', lobby.id), lobby.id)
  await ana.next()
  const ben = await enter('ben', pass('ben', lobby.id), lobby.id)
  const cara = await enter('cara', pass('cara', lobby.id), lobby.id, false)
  expect([await ana.next(), await ana.next()]).toEqual([{ joined: 'ben' }, { joined: 'cara' }])

  leaveConversation(world, lobby, 'ben')
  expect([await ben.next(), await ben.next(), await ben.next()]).toEqual([
    { members: ['ana'] },
    { joined: 'cara' },
    4009,
  ])
  expect(await ana.next()).toEqual({ left: 'ben' })

  const answered = ana.ping()
  beat()
  await answered
  ana.say({ text: 'here' })
  expect([await cara.next(), await cara.next(), await cara.next()]).toContainEqual({ from: 'ana', text: 'here' })
  beat()
  expect(await ana.next()).toEqual({ left: 'cara' })
})

test('ending a session ends its call and invalidates unused voice tokens', async () => {
  const { id } = openConversation(world, ['ana', 'ben'])
  const ana = await enter('ana', pass('ana', id), id)
  expect(await ana.next()).toEqual({ members: [] })
  const unused = pass('ana', id)
  endSession(world, 'ana')
  expect(await ana.next()).toBe(4009)
  expect(await (await enter('ana', unused, id)).next()).toBe(4003)
})
