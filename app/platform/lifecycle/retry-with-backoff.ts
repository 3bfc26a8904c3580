import { onReturn } from 'app/platform/lifecycle/app-return'

const FIRST_PAUSE = 1000
/** For pages: nothing may change under a finger that is about to press "Try again". */
export const PAGE_PAUSE = 3000
const LONGEST_PAUSE = 60_000

/** Ends early when the network or the app returns: an attempt is then likely to succeed. */
const pauseUntilReturn = (milliseconds: number) =>
  new Promise<void>((resolve) => {
    const end = () => {
      clearTimeout(timer)
      stopListening()
      resolve()
    }
    const timer = setTimeout(end, milliseconds)
    const stopListening = onReturn(end)
  })

/**
 * Retries after a failed attempt, with growing pauses, until `attempt` returns true. `isOver` stops it when the result
 * is no longer needed. Stores use `retry` of their helpers, pages `useLoad`.
 */
export async function retryWithBackoff(attempt: () => Promise<boolean>, isOver = () => false, pause = FIRST_PAUSE) {
  while (!isOver()) {
    await pauseUntilReturn(pause)
    pause = Math.min(2 * pause, LONGEST_PAUSE)
    if (isOver() || (await attempt())) return
  }
}
