import { reloadAsync } from 'expo-updates'

/** Reloads the JavaScript. */
export const restartApp = () => void reloadAsync()
