import { wait } from './wait'

const FIRST_PAUSE = 1000
const LONGEST_PAUSE = 60_000

/** After a failed attempt: tries again, with growing pauses, until an attempt says that it is done. */
export async function retryWithBackoff(attempt: () => Promise<boolean>) {
  let pause = FIRST_PAUSE
  do {
    await wait(pause)
    pause = Math.min(2 * pause, LONGEST_PAUSE)
  } while (!(await attempt()))
}
