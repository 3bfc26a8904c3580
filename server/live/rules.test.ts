/** @jest-environment node */
import { once } from 'node:events'
import { until } from 'app/utils/testing/until'
import { deleteApp, getApps, initializeApp, setLogLevel } from 'firebase/app'
import { connectAuthEmulator, getAuth, signInWithCustomToken, signOut } from 'firebase/auth'
import * as db from 'firebase/database'
import { WebSocket } from 'ws'
import { type RunningServer, startServer } from '../app'
import { conversations, leaveConversation } from '../world/conversations'
import { sendMessage } from '../world/messages'
import { customToken } from './sign-in'

setLogLevel('silent') // the client warns of each refusal

let server: RunningServer
beforeAll(async () => {
  server = await startServer()
  conversations(server.world()) // creates the seeded chats
})
afterAll(async () => {
  await Promise.all(getApps().map(deleteApp))
  await server.stop()
})

const CHAT = 'conversations/chat-ana-ben'
let clients = 0

/** The databases as a user sees them, or by default an anonymous visitor. */
async function visit(person?: string) {
  const app = initializeApp({ apiKey: 'any', projectId: 'any' }, `visitor${clients++}`)
  const auth = getAuth(app)
  connectAuthEmulator(auth, server.url, { disableWarnings: true })
  if (person) await signInWithCustomToken(auth, customToken(person))
  const at = (name: string) => (path: string) => db.ref(db.getDatabase(app, `${server.url}/?ns=${name}`), path)
  return { messages: at('messages'), status: at('status'), signOut: () => signOut(auth) }
}

/** Whether the database permits the request. */
const succeeds = (asked: Promise<unknown>) =>
  asked.then(
    () => true,
    (error) => {
      expect(String(error)).toMatch(/permission.denied/i)
      return false
    },
  )

test('a conversation is read by its members, and written by the server only', async () => {
  const visitors = await Promise.all([visit('user-ana'), visit('user-cara'), visit()])
  const each = (ask: (one: (typeof visitors)[number]) => Promise<unknown>) =>
    Promise.all(visitors.map((one) => succeeds(ask(one))))

  expect(await each(({ messages }) => db.get(messages(`${CHAT}/messages`)))).toEqual([true, false, false])
  expect(await each(({ messages }) => db.get(messages('conversations')))).toEqual([false, false, false])
  const forged = { id: 'x', user_id: 'user-ben', text: 'I owe you 100', created_at: 1 }
  expect(await each(({ messages }) => db.set(messages(`${CHAT}/messages/x`), forged))).toEqual([false, false, false])
  expect(await each(({ messages }) => db.set(messages(`${CHAT}/members/user-cara`), true))).not.toContain(true)
})

test('users can change only their own presence', async () => {
  const [ana, stranger] = [await visit('user-ana'), await visit()]
  const write = (by: typeof ana, path: string, value: unknown) => succeeds(db.set(by.status(path), value))
  expect(await write(ana, 'online/user-ana', true)).toBe(true)
  expect(await write(ana, 'lastOnline/user-ana', db.serverTimestamp())).toBe(true)
  expect(await write(ana, 'online/user-ben', null)).toBe(false)
  expect(await write(stranger, 'online/user-ana', null)).toBe(false)
  expect(await succeeds(db.onDisconnect(stranger.status('online/user-ana')).remove())).toBe(false)

  const mark = (person: string) => succeeds(db.remove(ana.messages(`${CHAT}/active-users/${person}`)))
  expect([await mark('user-ana'), await mark('user-ben')]).toEqual([true, false])
})

test('leaving a conversation or signing out ends the subscription at once', async () => {
  const world = server.world()
  const chat = conversations(world).get('chat-ana-ben')
  if (!chat) throw new Error('No chat')
  const listen = async (person: string) => {
    const visitor = await visit(person)
    const heard: string[] = []
    let isOver = false
    const last = db.query(visitor.messages(`${CHAT}/messages`), db.orderByChild('created_at'), db.limitToLast(1))
    const end = () => {
      isOver = true
    }
    db.onChildAdded(last, (message) => void heard.push(message.val().text), end)
    await until(() => heard.length === 1)
    return { ...visitor, heard, isOver: () => isOver }
  }
  const [ana, ben] = [await listen('user-ana'), await listen('user-ben')]

  leaveConversation(world, chat, 'user-ben')
  sendMessage(world, chat, { user_id: 'user-ana', text: 'He is gone', created_at: Date.now() + 1000 })
  await until(() => ana.heard.includes('He is gone') && ben.isOver())
  expect(ben.heard).not.toContain('He is gone')

  await ana.signOut()
  await until(ana.isOver)
})

test.each([
  ['forged', `${customToken('user-ana').split('.').slice(0, 2).join('.')}.AAAA`],
  ['for something else', customToken('user-ana')],
])('a token that is %s is rejected', async (_, cred) => {
  const socket = new WebSocket(`${server.url.replace('http', 'ws')}/.ws?ns=messages`)
  await once(socket, 'message')
  socket.send(JSON.stringify({ t: 'd', d: { r: 1, a: 'auth', b: { cred } } }))
  const [answer] = await once(socket, 'message')
  expect(JSON.parse(String(answer)).d.b.s).toBe('invalid_token')
  socket.close()
})
