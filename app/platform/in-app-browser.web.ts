import { dismissAuthSession, maybeCompleteAuthSession, openAuthSessionAsync } from 'expo-web-browser'
import type { InAppBrowser } from './in-app-browser.types'

export const { isBrowserAvailable, openInBrowser, closeBrowser, signOnInBrowser, finishSignOn }: InAppBrowser = {
  isBrowserAvailable: async () => true,
  async openInBrowser(address) {
    window.open(address, '_blank', 'noopener')
  },
  closeBrowser: dismissAuthSession,
  async signOnInBrowser(address, returnAddress) {
    const end = await openAuthSessionAsync(address, returnAddress)
    return end.type === 'success' ? end.url : null
  },
  finishSignOn: maybeCompleteAuthSession,
}
