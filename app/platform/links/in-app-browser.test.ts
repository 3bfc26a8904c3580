import { until } from 'app/utils/testing/until'
import * as browser from 'expo-web-browser'
import type { InAppBrowser } from './in-app-browser.types'
import { isSigningOn } from './sign-on-page'

jest.mock('expo-web-browser')

const phone: InAppBrowser = jest.requireActual('./in-app-browser.ts') // the phones' implementation
const dismiss = jest.mocked(browser.dismissBrowser).mockRejectedValue(new Error('There is none'))
jest.mocked(browser.getCustomTabsSupportingBrowsersAsync).mockResolvedValue({
  browserPackages: ['chrome'],
  servicePackages: [],
})

afterEach(() => void jest.clearAllMocks())

test.each([
  ['a page that somebody reads', 'openInBrowser', 1],
  ['none to sign on', 'signOnByLink', 0],
] as const)('`stopReading` closes %s', async (_, way, closed) => {
  const page = Promise.withResolvers<browser.WebBrowserResult>()
  const open = jest.mocked(browser.openBrowserAsync).mockReturnValueOnce(page.promise)
  const end = phone[way]('https://example.org')
  await until(() => open.mock.calls.length > 0)
  phone.stopReading()
  expect(dismiss).toHaveBeenCalledTimes(closed)
  page.resolve({ type: browser.WebBrowserResultType.CANCEL })
  await end
})

test('a sign-on lasts until its page closes, even if a second one is refused', async () => {
  jest.useFakeTimers()
  const page = Promise.withResolvers<browser.WebBrowserAuthSessionResult>()
  const open = jest.mocked(browser.openAuthSessionAsync).mockReturnValueOnce(page.promise)
  const signOn = () => phone.signOnInBrowser('https://example.org', 'com.tolva://oauth')
  const first = signOn()
  expect(isSigningOn()).toBe(false) // the button below could be pressed again
  jest.advanceTimersByTime(1000)
  expect(isSigningOn()).toBe(true)

  open.mockRejectedValueOnce(new Error('Another web browser is already open'))
  await expect(signOn()).rejects.toThrow()
  jest.advanceTimersByTime(1000)
  expect(isSigningOn()).toBe(true)

  page.resolve({ type: browser.WebBrowserResultType.CANCEL })
  expect(await first).toBeNull()
  expect(isSigningOn()).toBe(false)
})
