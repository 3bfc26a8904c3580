import { dismissAuthSession, maybeCompleteAuthSession, openAuthSessionAsync } from 'expo-web-browser'
import type { InAppBrowser } from './in-app-browser.types'
import { deliverLink } from './links'

/** The library forgets a session that is dismissed: its promise would stay pending. */
let giveUp = () => {}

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
  isBrowserAvailable: async () => true,
  async openInBrowser(address) {
    window.open(address, '_blank', 'noopener')
  },
  closeBrowser() {
    dismissAuthSession()
    giveUp()
  },
  stopReading() {},
  async signOnInBrowser(address, returnAddress) {
    // Phones are found by the app's own scheme, a page only by its URL.
    const page = new URL(address)
    page.searchParams.set('return_to', returnAddress)
    const dismissed = new Promise<null>((resolve) => {
      giveUp = () => resolve(null)
    })
    const end = await Promise.race([openAuthSessionAsync(page.href, returnAddress), dismissed])
    return end?.type === 'success' ? end.url : null
  },
  getReturnAddress: (path) => `${location.origin}/${path}`,
  async signOnByLink(address) {
    const link = await signOnInBrowser(address, getReturnAddress('callback', true))
    if (link) deliverLink(link)
  },
  finishSignOn() {
    try {
      maybeCompleteAuthSession()
    } catch {
      // The browser refuses storage: then no window waits for a sign-on.
    }
  },
}
