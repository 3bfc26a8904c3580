import { setAsksBeforeClosing } from './closing-question'

/** Reloads the page without asking the user: staying would leave it outdated. */
export const restartApp = () => {
  setAsksBeforeClosing(false)
  location.reload()
}
