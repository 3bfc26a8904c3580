import { reloadAsync } from 'expo-updates'

/** Starts the app's code anew. */
export const restartApp = () => void reloadAsync()
