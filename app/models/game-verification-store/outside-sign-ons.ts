import { API, PGA_AUTH_URL, RIOT_SIGN_ON_URL, STEAM_OPENID_URL } from 'app/config/build-config'
import { closeBrowser, getReturnAddress, isBrowserAvailable, signOnInBrowser } from 'app/platform/in-app-browser'
import { takeLaunchLink } from 'app/platform/launch-link'
import { openOutside } from 'app/platform/links'
import { signOnErrorAlert } from 'app/utils/alerts'
import { getQueryParams, isSignOnReturn } from 'app/utils/link-formats'

interface RSOTokens {
  access_token: string
  refresh_token: string
  /** Milliseconds since 1970. */
  expiresAt: number
}

/** Without an in-app browser the result comes later, as a link to the app. */
async function signOn(page: string, path: 'oauth' | 'callback', isPrivate: boolean) {
  if (await isBrowserAvailable()) return signOnInBrowser(page, getReturnAddress(path), isPrivate)
  void openOutside(page).catch(() => {})
  return null
}

/** Null when no tokens came back from the sign-on page: the user closed it, or they will come as a link. */
export async function getRSOTokens(): Promise<RSOTokens | null> {
  const callback = new URL('/oauth/riot/callback', API).href
  const query = `client_id=tolva&redirect_uri=${callback}&response_type=code&scope=openid+cpid+offline_access`
  try {
    const link = (await signOn(`${RIOT_SIGN_ON_URL}/authorize?${query}`, 'oauth', true)) ?? (await takeLaunchLink())
    if (!link || !isSignOnReturn(link)) return null
    const { access_token, refresh_token, expires_in = '' } = getQueryParams(link)
    if (!access_token || !refresh_token) return null
    return { access_token, refresh_token, expiresAt: Date.now() + (Number.parseInt(expires_in, 10) || 0) * 1000 }
  } catch {
    closeBrowser()
    signOnErrorAlert()
    return null
  }
}

/** Null unless the user has signed in to Steam. */
export async function getSteamIdWithOpenID(): Promise<string | null> {
  const link = await signOn(STEAM_OPENID_URL, 'callback', false).catch(() => {
    signOnErrorAlert()
    return null
  })
  return getQueryParams(link ?? '').steam_id || null
}

/** The account is connected on the publisher's portal; the game then shows a code for the app. */
export async function start2KAccountAuth(): Promise<null> {
  if (PGA_AUTH_URL) void openOutside(PGA_AUTH_URL).catch(() => {})
  return null
}
