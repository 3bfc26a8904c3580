import { delayUpdate, holdOpen } from 'app/platform/lifecycle/hold-open'
import { getLastBackgroundTime, getLastUse } from 'app/platform/lifecycle/last-use'
import { trackHeapEvent } from 'app/platform/telemetry/analytics'
import { syncBundle } from 'app/platform/updates/bundle-update'
import type { BundleUpdate } from 'app/platform/updates/bundle-update.types'
import { BundleUpdateModel } from './bundle-update'

jest.mock('app/platform/telemetry/analytics')
jest.mock('app/platform/updates/bundle-update')
jest.mock('app/platform/lifecycle/last-use', () => ({ getLastBackgroundTime: jest.fn(), getLastUse: jest.fn() }))

const sync = jest.mocked(syncBundle)
const events = () => jest.mocked(trackHeapEvent).mock.calls.map(([event]) => event)
const failures = () => events().filter((event) => typeof event === 'object' && !event.name.endsWith('status-changed'))

const onInstalled = jest.fn()

/** A download that reaches 50% at once, then stalls for this long. */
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

const use = () => void jest.mocked(getLastUse).mockReturnValue(Date.now())
const leave = () => void jest.mocked(getLastBackgroundTime).mockReturnValue(Date.now())

beforeEach(() => {
  jest.useFakeTimers()
  jest.clearAllMocks()
  jest.mocked(getLastUse).mockReturnValue(Number.NEGATIVE_INFINITY)
  leave()
})
afterEach(() => jest.useRealTimers())

test('an update that fails at startup is tried three times while the app stays covered', async () => {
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
  ['at startup, the app is covered until an update is installed', 'user-store', false],
  ['once the app is in use, an update downloads in the background, and installs on a return', 'user-store', true],
  ['an update found on a return downloads in the background, and installs on the next', 'popup-handler', false],
] as const)('%s', async (_, source, isUsed) => {
  const store = BundleUpdateModel.create()
  sync.mockImplementation(download(10_000))
  if (isUsed) use()
  const isCovered = source === 'user-store' && !isUsed
  void store.checkForCodePush(source)
  await pass(5000)
  expect(store.isDownloadingPackage).toBe(isCovered)
  void store.checkForCodePush('popup-handler') // another return, during the download
  await pass(60_000)
  expect(onInstalled).toHaveBeenCalledTimes(isCovered ? 1 : 0)
  leave()
  void store.checkForCodePush('popup-handler')
  await pass(1000)
  expect([onInstalled.mock.calls.length, store.isDownloadingPackage]).toEqual([1, true])
})

test('a downloaded update installs only on a return with nothing to lose and nothing pressed yet', async () => {
  const store = BundleUpdateModel.create()
  sync.mockImplementation(download(0))
  void store.checkForCodePush('popup-handler')
  await pass(1000)
  const comeBack = async (doSomething: () => unknown, openedBy = () => {}) => {
    leave()
    openedBy()
    await pass(1000) // slow phones open a notification's page before they report the return
    void store.checkForCodePush('popup-handler')
    await pass(100)
    const end = doSomething()
    await pass(60_000)
    if (typeof end === 'function') end()
    await pass(60_000)
    return onInstalled.mock.calls.length > 0
  }
  expect(await comeBack(() => {}, use)).toBe(false)
  expect(await comeBack(use)).toBe(false)
  expect(await comeBack(holdOpen)).toBe(false)
  expect(await comeBack(delayUpdate)).toBe(false)
  expect(await comeBack(() => {})).toBe(true)
})

test('a stalled download is abandoned, and never installed late', async () => {
  const store = BundleUpdateModel.create()
  sync.mockImplementation(download(60_000))
  const check = store.checkForCodePush('user-store')
  await pass(44_999)
  expect(store.isDownloadingPackage).toBe(true)
  await pass(1)
  await check
  expect(store).toMatchObject({ isDownloadingPackage: false, checkingCodePush: false })
  await pass(120_000)
  expect(onInstalled).not.toHaveBeenCalled()
  expect(sync).toHaveBeenCalledTimes(1)
})

test('the app doesn’t stay covered if a download fails and its retry hangs', async () => {
  const store = BundleUpdateModel.create()
  sync.mockImplementationOnce(async ({ onStatus }) => {
    onStatus('DOWNLOADING_PACKAGE')
    throw new Error('lost')
  })
  sync.mockImplementationOnce(() => new Promise(() => {}))
  void store.checkForCodePush('user-store')
  await pass(2000)
  expect(store.isDownloadingPackage).toBe(true)
  await pass(15_000)
  expect(store).toMatchObject({ isDownloadingPackage: false, checkingCodePush: false })
})

test('a check is ignored while another runs, but not afterwards', async () => {
  jest.useRealTimers()
  const store = BundleUpdateModel.create()
  sync.mockResolvedValue()
  await Promise.all([store.checkForCodePush('user-store'), store.checkForCodePush('popup-handler')])
  expect(sync).toHaveBeenCalledTimes(1)
  await store.checkForCodePush('popup-handler')
  expect(sync).toHaveBeenCalledTimes(2)
  expect(failures()).toEqual([])
})
