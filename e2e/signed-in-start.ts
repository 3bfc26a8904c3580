import type { Page } from '@playwright/test'
import type { SignedIn } from 'app/api/records/account'
import { CODE } from 'server/world/people'

export async function signIn(url: string, username: string): Promise<SignedIn> {
  const body = JSON.stringify({ username, password: CODE })
  return (await fetch(`${url}/api/login`, { method: 'POST', body })).json()
}

/**
 * Prepares the browser's storage as if the person had signed in earlier; then the app opens at Home.
 * @param origin of the app's pages, if the server doesn't serve them itself
 */
export async function prepareSignedInStart(page: Page, url: string, username: string, origin = url) {
  const { user, token } = await signIn(url, username)
  const state = {
    userStore: { id: user.id, username: user.username, profilePictureUrl: user.profilePicUrl ?? undefined },
    navigationStore: { showAuthFlow: false },
  }
  const localStorage = [
    { name: 'root', value: JSON.stringify(state) },
    { name: 'credential.user-token', value: token },
  ]
  await page.context().setStorageState({ cookies: [], origins: [{ origin, localStorage }] })
}
