import { onReturn } from 'app/platform/lifecycle/app-return'

const FIRST_PAUSE = 1000
const LONGEST_PAUSE = 60_000

/** Shorter when the app returns or finds the network again: then an attempt is likely to succeed. */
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
 * Retries after a failed attempt, with growing pauses, until `attempt` returns true. `isOver` tells that nobody waits for
 * it any longer. Stores use `retry` of their helpers, pages `useRetry`.
 */
export async function retryWithBackoff(attempt: () => Promise<boolean>, isOver = () => false) {
  let pause = FIRST_PAUSE
  while (!isOver()) {
    await pauseUntilReturn(pause)
    pause = Math.min(2 * pause, LONGEST_PAUSE)
    if (isOver() || (await attempt())) return
  }
}
