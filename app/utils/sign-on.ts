import { delayUpdate } from 'app/platform/lifecycle/hold-open'
import { closeBrowser, getReturnAddress, isBrowserAvailable, signOnInBrowser } from 'app/platform/links/in-app-browser'
import { takeLaunchLink } from 'app/platform/links/launch-link'
import { openOutside } from 'app/platform/links/links'
import { signOnErrorAlert } from './alerts'
import { getQueryParams, isSignOnReturn } from './link-formats'

/** Without an in-app browser the result comes later, as a link to the app. */
export async function signOn(page: string, returnAddress: string, isPrivate = false) {
  if (await isBrowserAvailable()) return signOnInBrowser(page, returnAddress, isPrivate).finally(delayUpdate())
  void openOutside(page).catch(() => {})
  return null
}

/** Phones may start the app anew with the result. The link that had started it before was taken then, and doesn't count. */
export async function signOnForLink(...signOnPage: Parameters<typeof signOn>) {
  const link = (await signOn(...signOnPage)) ?? (await takeLaunchLink())
  return link && isSignOnReturn(link) ? link : null
}

/** Signs in to an outside service: what its page gave back, as written there. Null when the user went back. */
export async function authorizeOAuth(page: string) {
  try {
    const { error, ...result } = getQueryParams((await signOnForLink(page, getReturnAddress('oauth', false))) ?? '')
    return error || !Object.keys(result).length ? null : (result as Record<string, string>)
  } catch {
    closeBrowser()
    signOnErrorAlert()
    return null
  }
}
