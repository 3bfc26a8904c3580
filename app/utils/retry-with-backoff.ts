import { wait } from './wait'

const FIRST_PAUSE = 1000
const LONGEST_PAUSE = 60_000

/** Retries after a failed attempt, with growing pauses, until `attempt` returns true. */
export async function retryWithBackoff(attempt: () => Promise<boolean>) {
  let pause = FIRST_PAUSE
  do {
    await wait(pause)
    pause = Math.min(2 * pause, LONGEST_PAUSE)
  } while (!(await attempt()))
}
