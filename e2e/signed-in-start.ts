import type { Page } from '@playwright/test'
import type { SignedIn } from 'app/api/records/account'
import { CODE } from 'server/world/people'

export async function signIn(url: string, username: string): Promise<SignedIn> {
  const body = JSON.stringify({ username, password: CODE })
  return (await fetch(`${url}/api/login`, { method: 'POST', body })).json()
}

/** The session that the live databases' client stores after its own sign-in. */
async function liveSession(url: string, uid: string, token: string) {
  const service = `${url}/identitytoolkit.googleapis.com/v1/accounts:signInWithCustomToken`
  const { idToken, refreshToken } = await (
    await fetch(service, { method: 'POST', body: JSON.stringify({ token }) })
  ).json()
  const stsTokenManager = { refreshToken, accessToken: idToken, expirationTime: Date.now() + 3_600_000 }
  return JSON.stringify({ uid, emailVerified: false, isAnonymous: false, stsTokenManager })
}

/** What the app stores for a signed-in user: with it, the app opens at Home. */
export async function signedInStart(url: string, username: string) {
  const { user, token, firebaseToken } = await signIn(url, username)
  const state = {
    userStore: { id: user.id, username: user.username, profilePictureUrl: user.profilePicUrl ?? undefined },
    navigationStore: { showAuthFlow: false },
  }
  return { state: JSON.stringify(state), token, session: await liveSession(url, user.id, firebaseToken) }
}

/**
 * Prepares the browser's storage as if the person had signed in earlier.
 * @param origin of the app's pages, if the server doesn't serve them itself
 */
export async function prepareSignedInStart(page: Page, url: string, username: string, origin = url) {
  const { state, token, session } = await signedInStart(url, username)
  const localStorage = [
    { name: 'root', value: state },
    { name: 'credential.user-token', value: token },
    { name: 'firebase:authUser:local:[DEFAULT]', value: session },
  ]
  await page.context().setStorageState({ cookies: [], origins: [{ origin, localStorage }] })
}
