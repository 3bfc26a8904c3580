/** Loads the page again. */
export const restartApp = () => location.reload()
