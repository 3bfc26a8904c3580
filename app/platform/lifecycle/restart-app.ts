import { reloadAppAsync } from 'expo'

/** Reloads the JavaScript. */
export const restartApp = () => void reloadAppAsync()
