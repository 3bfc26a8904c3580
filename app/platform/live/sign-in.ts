import { promiseTimeout } from 'app/utils/promise-timeout'
import { loadSdk } from './load-sdk'

const LONGEST_TURN = 10_000

let last: Promise<unknown> = Promise.resolve()

/** One after the other: a slow sign-out must not undo the next sign-in. */
function inTurn(change: () => Promise<unknown>): Promise<void> {
  const turn = last.then(change)
  last = promiseTimeout(Promise.allSettled([turn]), LONGEST_TURN)
  return turn.then(() => {})
}

/** Signs in to the live databases with a token from our own server. */
export const signInLive = (customToken: string) =>
  inTurn(async () => {
    const { auth, signInWithCustomToken } = await loadSdk()
    await signInWithCustomToken(auth, customToken)
  })

export const signOutLive = () =>
  inTurn(async () => {
    const { auth, signOut } = await loadSdk()
    await signOut(auth)
  })
