import * as browser from 'expo-web-browser'
import type { InAppBrowser } from './in-app-browser.types'
import { isSigningOn } from './sign-on-page'

jest.mock('expo-web-browser')

const phone: InAppBrowser = jest.requireActual('./in-app-browser.ts') // the phones' implementation
test('layers make way for a sign-on page until it closes, also while a second one is refused', async () => {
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
