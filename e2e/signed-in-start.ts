import type { Page } from '@playwright/test'
import type { SignedIn } from 'app/api/records/account'
import { CODE } from 'server/world/people'

/** Leaves the page's browser as one in which the person signed in some time ago; opening the app then shows Home. */
export async function prepareSignedInStart(page: Page, url: string, username: string) {
  const answer = await fetch(`${url}/api/login`, {
    method: 'POST',
    body: JSON.stringify({ username, password: CODE }),
  })
  const { user, token }: SignedIn = await answer.json()
  const state = {
    userStore: { id: user.id, username: user.username, profilePictureUrl: user.profilePicUrl ?? undefined },
    navigationStore: { showAuthFlow: false },
  }
  const localStorage = [
    { name: 'root', value: JSON.stringify(state) },
    { name: 'credential.user-token', value: token },
  ]
  await page.context().setStorageState({ cookies: [], origins: [{ origin: url, localStorage }] })
}
