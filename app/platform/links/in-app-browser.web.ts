import { dismissAuthSession, maybeCompleteAuthSession, openAuthSessionAsync } from 'expo-web-browser'
import type { InAppBrowser } from './in-app-browser.types'
import { deliverLink } from './links'

/** Ends the pending sign-on: the library never settles the promise of a dismissed session. */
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
    // Phone apps are reached by their own scheme, but a web page must pass its URL.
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
