import {
  dismissAuthSession,
  dismissBrowser,
  getCustomTabsSupportingBrowsersAsync,
  openAuthSessionAsync,
  openBrowserAsync,
} from 'expo-web-browser'
import { IS_ANDROID, IS_IOS } from '../constants'
import type { InAppBrowser } from './in-app-browser.types'
import { openOutside } from './links'
import { makeWayFor } from './sign-on-page'

const look = { readerMode: false, enableBarCollapsing: true, showInRecents: true }

/** Pages open over the app. On Android, where the browser is a separate app, they count as closed at once. */
let pagesToRead = 0

export const {
  isBrowserAvailable,
  openInBrowser,
  closeBrowser,
  stopReading,
  signOnInBrowser,
  getReturnAddress,
  signOnByLink,
  finishSignOn,
}: InAppBrowser = {
  isBrowserAvailable: async () => IS_IOS || (await getCustomTabsSupportingBrowsersAsync()).browserPackages.length > 0,
  async openInBrowser(address) {
    pagesToRead++
    await openBrowserAsync(address, look).finally(() => pagesToRead--)
  },
  closeBrowser() {
    if (!IS_IOS) return // Android closes it when the app returns to the foreground
    void dismissBrowser().catch(() => {})
    dismissAuthSession()
  },
  stopReading() {
    if (pagesToRead) void dismissBrowser().catch(() => {})
  },
  async signOnInBrowser(address, returnAddress, isPrivate = false) {
    const page = openAuthSessionAsync(address, returnAddress, {
      ...look,
      showTitle: false,
      enableDefaultShareMenuItem: false,
      dismissButtonStyle: 'cancel',
      preferEphemeralSession: isPrivate,
    })
    const end = await makeWayFor(page)
    return end.type === 'success' ? end.url : null
  },
  getReturnAddress: (path, isOfGame) => `com.tolva://${IS_ANDROID && isOfGame ? 'tolva/' : ''}${path}`,
  async signOnByLink(address) {
    await ((await isBrowserAvailable()) ? openBrowserAsync(address, look) : openOutside(address))
  },
  finishSignOn() {},
}
