import { delayUpdate } from 'app/platform/lifecycle/hold-open'
import { closeBrowser, getReturnAddress, isBrowserAvailable, signOnInBrowser } from 'app/platform/links/in-app-browser'
import { takeLaunchLink } from 'app/platform/links/launch-link'
import { openOutside } from 'app/platform/links/links'
import { getQueryParams, isSignOnReturn } from 'app/utils/link-formats'
import { signOnErrorAlert } from './alerts'

/** Without an in-app browser the result comes later, as a link to the app. */
export async function signOn(page: string, returnAddress: string, isPrivate = false) {
  if (await isBrowserAvailable()) return signOnInBrowser(page, returnAddress, isPrivate).finally(delayUpdate())
  void openOutside(page).catch(() => {})
  return null
}

/**
 * Phones may restart the app with the result, which is then the launch link. An earlier launch link was taken at that
 * start, so it can't be mistaken for the result.
 */
export async function signOnForLink(...signOnPage: Parameters<typeof signOn>) {
  const link = (await signOn(...signOnPage)) ?? (await takeLaunchLink())
  return link && isSignOnReturn(link) ? link : null
}

/** Signs in to an outside service. Resolves to the values in its return URL, not decoded; null if that fails. */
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
