import { trackHeapEvent } from 'app/platform/analytics'
import { syncBundle } from 'app/platform/bundle-update'
import { BundleUpdateModel } from './bundle-update'

jest.mock('app/platform/analytics')
jest.mock('app/platform/bundle-update')

const sync = jest.mocked(syncBundle)
const events = () => jest.mocked(trackHeapEvent).mock.calls.map(([event]) => event)
const failures = () => events().filter((event) => typeof event === 'object' && !event.name.endsWith('status-changed'))

beforeEach(() => jest.clearAllMocks())
afterEach(() => jest.useRealTimers())

test('an update that fails is tried three times under one cover', async () => {
  jest.useFakeTimers()
  const store = BundleUpdateModel.create()
  sync.mockImplementation(async ({ onStatus, onProgress }) => {
    onStatus('DOWNLOADING_PACKAGE')
    onProgress(0.5)
    throw new Error('lost')
  })
  const check = store.checkForCodePush('start')
  await jest.advanceTimersByTimeAsync(2999)
  expect(sync).toHaveBeenCalledTimes(3)
  expect(store).toMatchObject({ isDownloadingPackage: true, codePushDownloadProgress: 50 })

  await jest.advanceTimersByTimeAsync(1)
  await check
  expect(store).toMatchObject({ isDownloadingPackage: false, codePushDownloadProgress: 0, checkingCodePush: false })
  const caught = (retryCount: number) => ({
    name: 'code-push-error-caught',
    payload: { error: 'Error: lost', retryCount, source: 'start' },
  })
  const failed = { name: 'code-push-failed', payload: { retryCount: 3, source: 'start' } }
  expect(failures()).toEqual([caught(0), caught(1), caught(2), failed])
})

test('a second check is ignored during the first, and runs after it', async () => {
  const store = BundleUpdateModel.create()
  sync.mockResolvedValue()
  await Promise.all([store.checkForCodePush('start'), store.checkForCodePush('return')])
  expect(sync).toHaveBeenCalledTimes(1)
  await store.checkForCodePush('return')
  expect(sync).toHaveBeenCalledTimes(2)
  expect(failures()).toEqual([])
})
