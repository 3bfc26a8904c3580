import { setAsksBeforeClosing } from './closing-question'

/** Reasons to delay a restart, and whether browsers also ask before they close the page. */
const holds = new Map<object, boolean>()

const hold = (asks: boolean) => {
  const reason = {}
  holds.set(reason, asks)
  update()
  return () => {
    if (holds.delete(reason)) update()
  }
}

const update = () => setAsksBeforeClosing(isHeldOpen())

/**
 * Call it while something typed, picked or being sent would be lost if the app restarted or the page closed: updates
 * wait, and browsers ask before they close the page. Returns the function that releases the hold.
 */
export const holdOpen = (): (() => void) => hold(true)

/** Like `holdOpen`, but browsers don't ask: for work that is brief or easily repeated. */
export const delayUpdate = (): (() => void) => hold(false)

export const isHeldOpen = () => [...holds.values()].includes(true)

/** Whether an update would cost nothing. */
export const canRestart = () => holds.size === 0
