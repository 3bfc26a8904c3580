import { onReturn } from 'app/platform/lifecycle/app-return'

const FIRST_PAUSE = 1000
/** For pages: nothing may change under a finger that is about to press "Try again". */
export const PAGE_PAUSE = 3000
const LONGEST_PAUSE = 60_000

/**
 * Retries after a failed attempt, with growing pauses, until `attempt` returns true. When the network or the app
 * returns, the pause ends early: an attempt is then likely to succeed. `isOver` stops it when the result is no longer
 * needed. Stores use `retry` of their helpers, pages `useLoad`.
 */
export async function retryWithBackoff(attempt: () => Promise<boolean>, isOver = () => false, first = FIRST_PAUSE) {
  if (isOver()) return
  let next = first
  let endPause = () => {}
  const stopListening = onReturn(() => {
    next = first // the first attempt after a return often fails, and so does one that was pending then
    endPause()
  })
  try {
    do {
      const pause = next
      next = Math.min(2 * pause, LONGEST_PAUSE)
      await new Promise<void>((resolve) => {
        endPause = resolve
        setTimeout(resolve, pause)
      })
      if (isOver() || (await attempt())) return
    } while (!isOver())
  } finally {
    stopListening()
  }
}
