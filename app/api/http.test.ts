import { Http } from './http'
import { transport } from './transport'
import type { Answer } from './transport.types'

jest.mock('./transport')
jest.mock('app/platform/telemetry/analytics')

const answer: Answer = { status: 200, data: {}, header: (name) => (name === 'accept-idempotency-key' ? 'true' : null) }
const answers = jest.mocked(transport)

beforeEach(() => jest.useFakeTimers())
afterEach(() => {
  jest.useRealTimers()
  jest.restoreAllMocks()
})

interface Attempt {
  /** In seconds. */
  runs: number
  sleeps: number
  code: string
  state?: DocumentVisibilityState
}

test.each<[string, Attempt, number[]]>([
  [
    'a phone cuts the connection each time it suspends the app',
    { runs: 4, sleeps: 60, code: 'ERR_NETWORK' },
    [20, 19, 19, 19, 19, 19],
  ],
  ['a phone counts the sleep as waiting', { runs: 4, sleeps: 60, code: 'ETIMEDOUT' }, [20, 19, 19, 19, 19, 19]],
  ['the network breaks off', { runs: 5, sleeps: 0, code: 'ERR_NETWORK' }, [20, 15]],
  ['somebody sets the clock back', { runs: 10, sleeps: -3600, code: 'ERR_NETWORK' }, [20, 11]],
  ['Android calls the silence of a server a lost connection', { runs: 20, sleeps: 0, code: 'ERR_NETWORK' }, [20]],
  [
    'a server is silent while a hidden tab has hardly any timers',
    { runs: 1, sleeps: 19, code: 'ETIMEDOUT', state: 'hidden' },
    [20],
  ],
])('a change is retried within its timeout, which counts only while the app runs: %s', async (_, attempt, seconds) => {
  const { runs, sleeps, code, state = 'visible' } = attempt
  jest.spyOn(document, 'visibilityState', 'get').mockReturnValue(state)
  const http = new Http({ url: 'https://tolva.test', timeout: 20_000 })
  http.setToken('secret', 'api-login')
  answers.mockReset().mockResolvedValue(answer)
  await http.get('/user')

  answers.mockClear().mockImplementation(async () => {
    await new Promise((resolve) => setTimeout(resolve, runs * 1000))
    throw { code }
  })
  const sent = http.post('/message')
  for (const _attempt of seconds) {
    await jest.advanceTimersByTimeAsync(runs * 500)
    jest.setSystemTime(Date.now() + sleeps * 1000)
    await jest.advanceTimersByTimeAsync(runs * 500)
  }
  expect(await sent).toMatchObject({ temporary: true })
  expect(answers.mock.calls.map(([{ timeout }]) => Math.round(timeout / 1000))).toEqual(seconds)
})

test.each<[string, Attempt, number]>([
  ['is sent again if the connection was lost', { runs: 0.1, sleeps: 0, code: 'ERR_NETWORK' }, 2],
  ['is sent again if the phone counts its sleep as waiting', { runs: 1, sleeps: 180, code: 'ETIMEDOUT' }, 2],
  [
    'isn’t sent again after a time-out, even if Android calls it a lost connection',
    { runs: 20, sleeps: 0, code: 'ERR_NETWORK' },
    1,
  ],
])('a request for data %s', async (_, { runs, sleeps, code }, times) => {
  const http = new Http({ url: 'https://tolva.test', timeout: 20_000 })
  answers.mockReset().mockResolvedValue(answer)
  answers.mockImplementationOnce(async () => {
    await new Promise((resolve) => setTimeout(resolve, runs * 1000))
    throw { code }
  })
  const sent = http.get('/user')
  jest.setSystemTime(Date.now() + sleeps * 1000)
  await jest.advanceTimersByTimeAsync(runs * 1000)
  expect((await sent).kind).toBe(times > 1 ? 'ok' : 'cannot-connect')
  expect(answers).toHaveBeenCalledTimes(times)
})

test('a lost request for data isn’t sent again after a sign-out', async () => {
  const http = new Http({ url: 'https://tolva.test', timeout: 20_000 })
  http.setToken('secret', 'api-login')
  answers.mockReset().mockImplementation(async () => {
    http.deleteToken()
    throw { code: 'ERR_NETWORK' }
  })
  await http.get('/user')
  expect(answers).toHaveBeenCalledTimes(1)
})
