import { wait } from 'app/utils/wait'
import axios, { type AxiosAdapter } from 'axios'
import type { Transport } from './transport.types'

const adapter = jest.fn<ReturnType<AxiosAdapter>, Parameters<AxiosAdapter>>()
axios.defaults.adapter = adapter
/** The phone version: by default, tests use the browser's. */
const { transport }: { transport: Transport } = jest.requireActual('./transport.ts')

/** Uploads over a network that delivers some data after each pause. */
async function upload(...pauses: number[]) {
  adapter.mockImplementationOnce(async (config) => {
    for (const pause of pauses) {
      await wait(pause)
      config.onUploadProgress?.({ loaded: 1, total: 2, bytes: 1, lengthComputable: true })
    }
    return { status: 200, statusText: '', data: '{}', headers: {}, config }
  })
  const sent = transport({ method: 'post', url: '/clip', headers: {}, timeout: 200, onUploadProgress: () => {} })
  await Promise.all([Promise.allSettled([sent]), jest.runAllTimersAsync()])
  return sent
}

beforeEach(() => {
  jest.useFakeTimers()
  adapter.mockClear()
})

test('on phones, a slow upload continues, and a stalled one times out', async () => {
  expect(await upload(80, 80, 80, 80)).toMatchObject({ status: 200 })
  await expect(upload(80, 600)).rejects.toEqual({ code: 'ETIMEDOUT' })
  expect(adapter.mock.calls.map(([{ signal }]) => signal?.aborted)).toEqual([false, true])
})

test('on phones, an upload stops when it is cancelled', async () => {
  const stop = new AbortController()
  adapter.mockImplementationOnce(
    ({ signal }) => new Promise((_, reject) => signal?.addEventListener?.('abort', reject)),
  )
  const exchange = { method: 'post', url: '/clip', headers: {}, timeout: 200, signal: stop.signal }
  const sent = transport({ ...exchange, onUploadProgress: () => {} })
  stop.abort()
  await expect(sent).rejects.toBeDefined()
  await expect(transport({ ...exchange, onUploadProgress: () => {} })).rejects.toBeDefined()
  expect(adapter).toHaveBeenCalledTimes(1) // the second one never left
})
