import { loadSdk } from './load-sdk'

/** Signs in to the live databases with a token from our own server. */
export async function signInLive(customToken: string) {
  const { auth, signInWithCustomToken } = await loadSdk()
  await signInWithCustomToken(auth, customToken)
}

export async function signOutLive() {
  const { auth, signOut } = await loadSdk()
  await signOut(auth)
}
