import { trackHeapEvent } from 'app/platform/analytics'
import { syncBundle } from 'app/platform/bundle-update'
import type { BundleUpdate } from 'app/platform/bundle-update.types'
import { holdOpen } from 'app/platform/hold-open'
import { BundleUpdateModel } from './bundle-update'

jest.mock('app/platform/analytics')
jest.mock('app/platform/bundle-update')

const sync = jest.mocked(syncBundle)
const events = () => jest.mocked(trackHeapEvent).mock.calls.map(([event]) => event)
const failures = () => events().filter((event) => typeof event === 'object' && !event.name.endsWith('status-changed'))

const onInstalled = jest.fn()

/** A bundle that takes so long to download, half of it before it stands still for that long. */
const download =
  (milliseconds: number): BundleUpdate['syncBundle'] =>
  async ({ onStatus, onProgress, mayInstall }) => {
    onStatus('DOWNLOADING_PACKAGE')
    onProgress(0.5)
    await new Promise((resolve) => setTimeout(resolve, milliseconds))
    await mayInstall()
    onStatus('INSTALLING_UPDATE')
    onInstalled()
    await new Promise(() => {}) // the app restarts
  }

const pass = (milliseconds: number) => jest.advanceTimersByTimeAsync(milliseconds)

beforeEach(() => {
  jest.useFakeTimers()
  jest.clearAllMocks()
})
afterEach(() => jest.useRealTimers())

test('an update that fails at the start is tried three times under one cover', async () => {
  const store = BundleUpdateModel.create()
  sync.mockImplementation(async ({ onStatus, onProgress }) => {
    onStatus('DOWNLOADING_PACKAGE')
    onProgress(0.5)
    throw new Error('lost')
  })
  const check = store.checkForCodePush('user-store')
  await pass(2999)
  expect(sync).toHaveBeenCalledTimes(3)
  expect(store).toMatchObject({ isDownloadingPackage: true, codePushDownloadProgress: 50 })

  await pass(1)
  await check
  expect(store).toMatchObject({ isDownloadingPackage: false, codePushDownloadProgress: 0, checkingCodePush: false })
  const caught = (retryCount: number) => ({
    name: 'code-push-error-caught',
    payload: { error: 'Error: lost', retryCount, source: 'user-store' },
  })
  const failed = { name: 'code-push-failed', payload: { retryCount: 3, source: 'user-store' } }
  expect(failures()).toEqual([caught(0), caught(1), caught(2), failed])
})

test.each([
  ['at the start the app is covered until an update is installed', 'user-store', false, true],
  ['on a return an update comes unseen, and waits for what somebody writes', 'popup-handler', true, false],
  ['so does one that is found late after a start, when somebody writes already', 'user-store', true, false],
] as const)('%s', async (_, source, isWriting, isCovered) => {
  const store = BundleUpdateModel.create()
  sync.mockImplementation(download(10_000))
  const release = isWriting ? holdOpen() : () => {}
  void store.checkForCodePush(source)
  await pass(5000)
  expect(store.isDownloadingPackage).toBe(isCovered)
  await pass(60_000)
  expect(onInstalled).toHaveBeenCalledTimes(isWriting ? 0 : 1)
  release()
  await pass(1000)
  expect(onInstalled).toHaveBeenCalledTimes(1)
  expect(store.isDownloadingPackage).toBe(true)
})

test('a download that stands still is given up until the next check, and never installed late', async () => {
  const store = BundleUpdateModel.create()
  sync.mockImplementation(download(60_000))
  const check = store.checkForCodePush('user-store')
  await pass(14_999)
  expect(store.isDownloadingPackage).toBe(true)
  await pass(1)
  await check
  expect(store).toMatchObject({ isDownloadingPackage: false, checkingCodePush: false })
  await pass(120_000)
  expect(onInstalled).not.toHaveBeenCalled()
  expect(sync).toHaveBeenCalledTimes(1)
})

test('a second check is ignored during the first, and runs after it', async () => {
  jest.useRealTimers()
  const store = BundleUpdateModel.create()
  sync.mockResolvedValue()
  await Promise.all([store.checkForCodePush('user-store'), store.checkForCodePush('popup-handler')])
  expect(sync).toHaveBeenCalledTimes(1)
  await store.checkForCodePush('popup-handler')
  expect(sync).toHaveBeenCalledTimes(2)
  expect(failures()).toEqual([])
})
