/** Reloads the page. */
export const restartApp = () => location.reload()
