import { onReturn } from 'app/platform/lifecycle/app-return'

const FIRST_PAUSE = 1000
/** For pages: nothing may change under a finger that is about to press "Try again". */
export const PAGE_PAUSE = 3000
const LONGEST_PAUSE = 60_000

/**
 * Ends early when the network or the app returns: an attempt is then likely to succeed. Resolves to whether it did.
 */
const pauseUntilReturn = (milliseconds: number) =>
  new Promise<boolean>((resolve) => {
    const end = (isBack: boolean) => {
      clearTimeout(timer)
      stopListening()
      resolve(isBack)
    }
    const timer = setTimeout(end, milliseconds, false)
    const stopListening = onReturn(() => end(true))
  })

/**
 * Retries after a failed attempt, with growing pauses, until `attempt` returns true. `isOver` stops it when the result
 * is no longer needed. Stores use `retry` of their helpers, pages `useLoad`.
 */
export async function retryWithBackoff(attempt: () => Promise<boolean>, isOver = () => false, first = FIRST_PAUSE) {
  let pause = first
  while (!isOver()) {
    const isBack = await pauseUntilReturn(pause)
    pause = isBack ? first : Math.min(2 * pause, LONGEST_PAUSE) // the first attempt after a return often fails
    if (isOver() || (await attempt())) return
  }
}
