/** @jest-environment node */
import { request } from 'node:http'
import { WebSocket } from 'ws'
import { type RunningServer, startServer } from './app'

let server: RunningServer
beforeAll(async () => {
  server = await startServer()
})
afterAll(() => server.stop())

const open = async (path: string, headers = {}) => {
  const socket = new WebSocket(server.url.replace('http', 'ws') + path, { headers })
  const end = new Promise((resolve) => socket.on('close', resolve).on('error', resolve))
  await Promise.race([new Promise((resolve) => socket.on('open', resolve)), end])
  return { socket, end, isOpen: socket.readyState === WebSocket.OPEN }
}

test.each([
  ['/.ws?ns=messages', '{'],
  ['/.ws?ns=messages', '{"t":"d"}'],
  ['/.ws?ns=messages', '{"t":"d","d":{"r":1,"a":"o","b":{}}}'],
  ['/voice', 'null'],
])('a malformed message to %s closes only its own connection: %s', async (path, message) => {
  const [bystander, attacker] = [await open(path), await open(path)]
  attacker.socket.send(message)
  await attacker.end
  expect(bystander.socket.readyState).toBe(WebSocket.OPEN)
  bystander.socket.close()
})

/** The server ignores this type of message, so only its length can close the connection. */
const long = JSON.stringify({ t: '', d: 'a'.repeat(1024 * 1024) })

test.each([
  ['at once', [long]],
  ['in pieces', ['2', long.slice(0, 9e5), long.slice(9e5)]],
])('a message over 1 MB, sent %s, closes its connection before it is parsed', async (_, frames) => {
  const { socket, end } = await open('/.ws?ns=messages')
  for (const frame of frames) socket.send(frame)
  await end
  expect(socket.readyState).toBe(WebSocket.CLOSED)
})

const ask = (headers: Record<string, string>) =>
  new Promise<number | undefined>((resolve) => {
    const { port } = new URL(server.url)
    const asked = request({ port, path: '/__local/reset', method: 'POST', headers }, ({ statusCode }) => {
      resolve(statusCode)
    })
    asked.end()
  })

test.each([
  ['an app on a phone', { host: '192.168.1.20:4000' }, true],
  ['an emulator', { host: '10.0.2.2:4000' }, true],
  ['a page in development', { host: 'localhost:8082', origin: 'http://localhost:8081' }, true],
  ['a phone’s browser', { host: '192.168.1.20:4001', origin: 'http://192.168.1.20:4000' }, true],
  ['another site', { host: 'localhost:4000', origin: 'https://evil.example' }, false],
  ['another site, hidden in a frame', { host: 'localhost:4000', origin: 'null' }, false],
  ['another site whose name leads here', { host: 'evil.example:4000' }, false],
  ['another machine’s page', { host: '192.168.1.20:4000', origin: 'http://192.168.1.66' }, false],
])('%s: %j may use the server: %s', async (_, headers, isWelcome) => {
  expect(await ask(headers)).toBe(isWelcome ? 200 : 403)
  expect((await open('/push?device=a', headers)).isOpen).toBe(isWelcome)
})
