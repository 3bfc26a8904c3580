import { setAsksBeforeClosing } from './closing-question'

/** The reasons to stay open, and whether each is worth a question. */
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
 * Says that something typed, picked or on its way would be lost if the app restarted or the browser's page closed:
 * updates wait, and browsers ask before they close the page. Returns the release.
 */
export const holdOpen = (): (() => void) => hold(true)

/** `holdOpen` for what isn't worth a question, as it is soon over or easily done again: only updates wait. */
export const delayUpdate = (): (() => void) => hold(false)

export const isHeldOpen = () => [...holds.values()].includes(true)

/** Whether an update would cost nothing. */
export const isFree = () => holds.size === 0
