import { isHeldOpen } from 'app/platform/lifecycle/hold-open'
import { trackHeapEvent } from 'app/platform/telemetry/analytics'
import { Api } from './api'
import { startRecordingServer } from './testing/recording-server'

jest.mock('app/platform/telemetry/analytics')

let server: Awaited<ReturnType<typeof startRecordingServer>>
let api: Api

beforeEach(async () => {
  server = await startRecordingServer()
  api = new Api({ url: server.url, timeout: 5_000 })
  jest.mocked(trackHeapEvent).mockClear()
})
afterEach(() => server.stop())

const lastToken = () => server.requests.at(-1)?.headers['tolva-token']

test('the user’s token is sent only to our own server, and not with the next sign-in', async () => {
  const elsewhere = await startRecordingServer()
  api.setUserToken('secret', 'user-store-set-user')

  await api.saveExternalAccountToken(`${server.url}/tokens`, {})
  expect(lastToken()).toBe('secret')
  await api.saveExternalAccountToken(`${elsewhere.url}/tokens`, {})
  expect(elsewhere.requests[0]?.headers).not.toHaveProperty('tolva-token')
  await elsewhere.stop()

  server.status = 401
  await api.login('name', 'password')
  await api.getFriends()
  expect(lastToken()).toBeUndefined()

  Object.assign(server, { status: 200, reply: { user: {}, token: 'new' } })
  await api.login('name', 'password')
  await api.getFriends()
  expect(lastToken()).toBe('new')
  expect(JSON.stringify(jest.mocked(trackHeapEvent).mock.calls)).not.toMatch(/secret|"new"/)
})

const said = { message: 'm', code: 'c' }

test.each([
  [400, { kind: 'bad-request', ...said }],
  [401, { kind: 'unauthorized', ...said }],
  [403, { kind: 'forbidden', ...said }],
  [404, { kind: 'not-found', ...said }],
  [409, { kind: 'conflict', ...said }],
  [413, { kind: 'content-too-large', ...said }],
  [422, { kind: 'rejected', code: 'c' }],
  [503, { kind: 'server' }],
])('status %d', async (status, problem) => {
  Object.assign(server, { status, reply: said })
  expect(await api.getFriends()).toEqual(problem)
})

test('a success without JSON is "bad-data" only for endpoints that check their payload', async () => {
  server.reply = 'OK'
  expect(await api.leaveLobby()).toEqual({ kind: 'ok' })
  expect(await api.createLobby()).toMatchObject({ kind: 'ok' })
  expect(await api.getUser()).toEqual({ kind: 'bad-data' })
})

test('changes aren’t retried if the server doesn’t support idempotency keys, or after a timeout', async () => {
  const hasty = new Api({ url: server.url, timeout: 500 })
  hasty.setUserToken('secret', 'user-store-set-user')
  await hasty.getFriends()
  server.status = 503
  expect(await hasty.leaveLobby()).toEqual({ kind: 'server' })
  Object.assign(server, { status: 200, headers: { 'accept-idempotency-key': 'true' } })
  await hasty.getFriends()
  server.answersAfter = 1500
  expect(await hasty.leaveLobby()).toEqual({ kind: 'timeout', temporary: true })
  expect(server.requests.map(({ asks }) => asks.slice(0, 6))).toEqual(['GET /f', 'POST /', 'GET /f', 'POST /'])
})

test('a timeout and an unreachable server are told apart', async () => {
  server.answersAfter = 500
  const hasty = new Api({ url: server.url, timeout: 100 })
  expect(await hasty.getFriends()).toEqual({ kind: 'timeout', temporary: true })
  await server.stop()
  expect(await api.getFriends()).toEqual({ kind: 'cannot-connect', temporary: true })
})

test.each([
  ['a server error', 503, 2],
  ['a refusal', 400, 1],
])('after %s, a change is retried with its key, or not at all', async (_, status, times) => {
  api.setUserToken('secret', 'user-store-set-user')
  server.headers = { 'accept-idempotency-key': 'true' }
  await api.getFriends()
  server.status = status
  const keys = async (send: () => Promise<unknown>) => {
    server.requests.length = 0
    await send()
    return server.requests.map(({ headers }) => headers['idempotency-key'])
  }
  const own = await keys(() => api.leaveLobby())
  expect(own).toEqual(Array(times).fill(expect.stringMatching(/.{36}/)))
  expect(new Set(own).size).toBe(1)
  expect(await keys(() => api.sendDM('chat', 'GG', 'kept'))).toEqual(Array(times).fill('kept'))
  expect(await keys(() => api.getFriends())).toEqual([undefined])
})

test('browsers ask before they close a page during an upload, except for a post, which is saved', async () => {
  const asksDuring = async (upload: Promise<unknown>) => {
    const asks = isHeldOpen()
    await upload
    return asks
  }
  expect(await asksDuring(api.createGroup('Foxes', false, null, 'key'))).toBe(true)
  expect(await asksDuring(api.postMedia({ text: 'GG', key: 'key' }))).toBe(false)
})

test('failures are reported, except where "not found" is an answer', async () => {
  server.status = 404
  await api.getCurrentLobby()
  await api.fetchEventCurrentTeam('e')
  expect(trackHeapEvent).not.toHaveBeenCalled()
  await api.passwordlessLoginWithCode('attempt-1', '123456')
  expect(trackHeapEvent).toHaveBeenCalledWith({
    name: 'api-request-error',
    payload: expect.objectContaining({ url: '/login-passwordless/{}/code', method: 'POST', status: 404 }),
  })
  await api.acceptLobbyRequest('request-1')
  await api.fetchComments('event', 'event-1')
  await api.getServerDrivenUIScreen('/screens/user-1')
  expect(JSON.stringify(jest.mocked(trackHeapEvent).mock.calls)).not.toMatch(/-1\b/)
})
