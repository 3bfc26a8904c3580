import { setAsksBeforeClosing } from './closing-question'

/** Reloads the page, without a question: staying would leave it outdated. */
export const restartApp = () => {
  setAsksBeforeClosing(false)
  location.reload()
}
