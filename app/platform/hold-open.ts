import { wait } from 'app/utils/wait'
import { setAsksBeforeClosing } from './closing-question'

/** What is sent often starts a moment after its page has closed. */
const QUIET_MILLIS = 1000

/** The reasons to stay open, and whether each is worth a question. */
const holds = new Map<object, boolean>()
const waiting = new Set<() => void>()

const hold = (asks: boolean) => {
  const reason = {}
  holds.set(reason, asks)
  update()
  return () => {
    if (holds.delete(reason)) update()
  }
}

const update = () => {
  setAsksBeforeClosing(isHeldOpen())
  if (holds.size > 0) return
  for (const tell of waiting) tell()
  waiting.clear()
}

/**
 * Says that something typed, picked or on its way would be lost if the app restarted or the browser's page closed:
 * updates wait, and browsers ask before they close the page. Returns the release.
 */
export const holdOpen = (): (() => void) => hold(true)

/** `holdOpen` for what isn't worth a question, as it is soon over or easily done again: only updates wait. */
export const delayUpdate = (): (() => void) => hold(false)

export const isHeldOpen = () => [...holds.values()].includes(true)

/** Resolves once nothing has held the app or delayed an update for a moment. */
export async function untilFree(): Promise<void> {
  do {
    while (holds.size > 0) await new Promise<void>((resolve) => waiting.add(resolve))
    await wait(QUIET_MILLIS)
  } while (holds.size > 0)
}
