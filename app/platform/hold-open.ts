import { wait } from 'app/utils/wait'
import { setAsksBeforeClosing } from './closing-question'

/** What is sent often starts a moment after its page has closed. */
const QUIET_MILLIS = 1000

const holds = new Set<object>()
const waiting = new Set<() => void>()

/**
 * Says that something typed, picked or on its way would be lost if the app restarted or the browser's page closed:
 * updates wait, and browsers ask before they close the page. Returns the release.
 */
export function holdOpen(): () => void {
  const hold = {}
  holds.add(hold)
  setAsksBeforeClosing(true)
  return () => {
    if (!holds.delete(hold) || holds.size > 0) return
    setAsksBeforeClosing(false)
    for (const tell of waiting) tell()
    waiting.clear()
  }
}

export const isHeldOpen = () => holds.size > 0

/** Resolves once nothing has been held for a moment. */
export async function untilFree(): Promise<void> {
  do {
    while (isHeldOpen()) await new Promise<void>((resolve) => waiting.add(resolve))
    await wait(QUIET_MILLIS)
  } while (isHeldOpen())
}
