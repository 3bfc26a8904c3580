/** @jest-environment node */
import { until } from 'app/utils/testing/until'
import { deleteApp, getApps, initializeApp } from 'firebase/app'
import { connectAuthEmulator, getAuth, signInWithCustomToken } from 'firebase/auth'
import * as db from 'firebase/database'
import { WebSocket } from 'ws'
import { type RunningServer, startServer } from '../app'
import { customToken } from './sign-in'

// Permissions have a test of their own.
jest.mock('./rules', () => ({ mayRead: () => true, mayWrite: () => true }))

let server: RunningServer
beforeAll(async () => {
  server = await startServer()
})
afterAll(async () => {
  await Promise.all(getApps().map(deleteApp))
  await server.stop()
})

let clients = 0
/** Each call is a client with a connection of its own. */
const client = (name = 'chat') =>
  db.getDatabase(initializeApp({ apiKey: 'any', projectId: 'any' }, `app${clients++}`), `${server.url}/?ns=${name}`)

test('a query finds the same children in the same order as the client would', async () => {
  const at = client()
  await db.set(db.ref(at, 'rows'), {
    c: { n: 1 },
    a: { n: 3 },
    b: { n: 2 },
    10: { n: 2 },
    9: { n: 2 },
    none: { x: true },
  })
  const byN = db.orderByChild('n')
  const cases: [expected: string[], ...db.QueryConstraint[]][] = [
    [['b', 'a'], byN, db.limitToLast(2)],
    [['none', 'c'], byN, db.limitToFirst(2)],
    [['9', '10', 'b', 'a'], byN, db.startAt(2)],
    [['b', 'a'], byN, db.startAfter(2, '10')],
    [['none', 'c'], byN, db.endBefore(2)],
    [['c', '9', '10', 'b'], byN, db.startAt(1), db.endAt(2)],
    [['9', '10'], db.orderByKey(), db.endBefore('a')],
  ]
  for (const [expected, ...constraints] of cases) {
    const found: (string | null)[] = []
    const rows = await db.get(db.query(db.ref(at, 'rows'), ...constraints))
    rows.forEach((row) => void found.push(row.key))
    expect(found).toEqual(expected)
  }
})

test('clients see each other’s changes live, but none from another database', async () => {
  const [ana, ben, elsewhere] = [client(), client(), client('presence')]
  const seen: string[] = []
  const newest = db.query(db.ref(ana, 'chat'), db.orderByChild('at'), db.limitToLast(1))
  db.onChildAdded(newest, (row) => seen.push(`new ${row.key}`))
  db.onChildChanged(newest, (row) => seen.push(`changed ${row.key}`))
  await db.set(db.ref(ben, 'chat/a'), { at: db.serverTimestamp() })
  await until(() => seen.length === 1)
  await db.update(db.ref(ben, 'chat'), { 'a/text': 'hi', 'b/at': 9e15 })
  await until(() => seen.includes('new b'))
  await db.update(db.ref(ben, 'chat/b'), { text: 'é'.repeat(200_000) }) // long enough to be split
  await until(() => seen.length === 3)
  expect(seen).toEqual(['new a', 'new b', 'changed b'])
  await db.remove(db.ref(ben, 'chat/b'))
  await until(() => seen.length > 3)
  expect(seen.at(-1)).toBe('new a')
  const written = (await db.get(db.ref(ben, 'chat/a/at'))).val()
  expect(Math.abs(written - Date.now())).toBeLessThan(5000)
  expect((await db.get(db.ref(elsewhere, 'chat'))).val()).toBeNull()
})

test.each([
  ['a number for the order', { i: 5, l: 1 }],
  ['a record for a key', { i: '.key', sp: { toString: 0 } }],
  ['a record for the count', { i: '.key', l: { toString: 0, valueOf: 0 } }],
  ['null for the query', null],
])('a subscription with %s is refused, and other clients still get changes', async (_, q) => {
  const socket = new WebSocket(`${server.url.replace('http', 'ws')}/.ws?ns=odd`)
  await new Promise((resolve) => socket.on('open', resolve))
  const answer = new Promise((resolve) => socket.on('message', (text) => resolve(JSON.parse(String(text)).d)))
  socket.send(JSON.stringify({ t: 'd', d: { r: 1, a: 'q', b: { p: '/chat', q, t: 1 } } }))
  expect(await answer).toMatchObject({ r: 1, b: { s: 'unsupported' } })

  const seen = jest.fn()
  db.onValue(db.ref(client('odd'), 'chat'), seen)
  await until(() => seen.mock.calls.length === 1)
  await db.push(db.ref(client('odd'), 'chat'), 'hi')
  await until(() => seen.mock.calls.length === 2)
  socket.close()
})

test('onDisconnect writes run when the connection drops, unless cancelled, and the client reconnects', async () => {
  const [leaver, watcher] = [client(), client()]
  let connections = 0
  db.onValue(db.ref(leaver, '.info/connected'), (now) => {
    if (now.val()) connections++
  })
  await db.set(db.ref(leaver, 'online'), { ana: true, kept: true, gone: true })
  await db.onDisconnect(db.ref(leaver, 'online/ana')).set(db.serverTimestamp())
  await db.onDisconnect(db.ref(leaver, 'online/gone')).remove()
  await db.onDisconnect(db.ref(leaver, 'online/kept')).remove()
  await db.onDisconnect(db.ref(leaver, 'online/kept')).cancel()
  let online: Record<string, unknown> = {}
  db.onValue(db.ref(watcher, 'online'), (now) => {
    online = now.val() ?? {}
  })
  await until(() => online.ana === true)
  db.goOffline(leaver)
  await until(() => typeof online.ana === 'number')
  expect(Object.keys(online).sort()).toEqual(['ana', 'kept'])

  db.goOnline(leaver)
  await until(() => connections === 2)
  await fetch(`${server.url}/__local/reset`, { method: 'POST' })
  await until(() => connections === 3 && Object.keys(online).length === 0)
  await db.set(db.ref(leaver, 'online/ana'), true)
  await until(() => online.ana === true)
})

test('a custom token signs in, a broken one does not', async () => {
  const auth = getAuth(initializeApp({ apiKey: 'any' }, 'auth'))
  connectAuthEmulator(auth, server.url, { disableWarnings: true })
  const { user } = await signInWithCustomToken(auth, customToken('user-ana'))
  expect(user.uid).toBe('user-ana')
  expect(await user.getIdToken(true)).toBeTruthy()
  await expect(signInWithCustomToken(auth, 'nonsense')).rejects.toThrow('invalid-custom-token')
})
