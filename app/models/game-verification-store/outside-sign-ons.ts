import { API, PGA_AUTH_URL, RIOT_SIGN_ON_URL, STEAM_OPENID_URL } from 'app/config/build-config'
import { signOnErrorAlert } from 'app/dialogs/alerts'
import { signOn, signOnForLink } from 'app/dialogs/sign-on'
import { closeBrowser, getReturnAddress } from 'app/platform/links/in-app-browser'
import { openOutside } from 'app/platform/links/links'
import { getQueryParams } from 'app/utils/link-formats'

interface RSOTokens {
  access_token: string
  refresh_token: string
  /** Milliseconds since 1970. */
  expiresAt: number
}

/**
 * Null if the sign-on page returned no tokens: the user closed it, or they will arrive as a link. Tokens that come back
 * with another state are somebody else's, and are ignored.
 */
export async function getRSOTokens(state: string): Promise<RSOTokens | null> {
  const callback = new URL('/oauth/riot/callback', API).href
  const query = `client_id=tolva&redirect_uri=${callback}&response_type=code&scope=openid+cpid+offline_access&state=${state}`
  try {
    const link = await signOnForLink(`${RIOT_SIGN_ON_URL}/authorize?${query}`, getReturnAddress('oauth', true), true)
    if (!link) return null
    const { access_token, refresh_token, expires_in = '', state: returned } = getQueryParams(link)
    if (!access_token || !refresh_token || returned !== state) return null
    return { access_token, refresh_token, expiresAt: Date.now() + (Number.parseInt(expires_in, 10) || 0) * 1000 }
  } catch {
    closeBrowser()
    signOnErrorAlert()
    return null
  }
}

export function getSteamPage(state: string) {
  const page = new URL(STEAM_OPENID_URL)
  page.searchParams.set('state', state)
  return page.href
}

/** Null unless the user has signed in to Steam. */
export async function getSteamIdWithOpenID(state: string): Promise<string | null> {
  const link = await signOn(getSteamPage(state), getReturnAddress('callback', true)).catch(() => {
    signOnErrorAlert()
    return null
  })
  const { steam_id, state: returned } = getQueryParams(link ?? '')
  return (returned === state && steam_id) || null
}

/** The account is connected on the publisher's portal; the game then shows a code for the app. */
export async function start2KAccountAuth(): Promise<null> {
  if (PGA_AUTH_URL) void openOutside(PGA_AUTH_URL).catch(() => {})
  return null
}
