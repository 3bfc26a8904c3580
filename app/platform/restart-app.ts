import { reloadAppAsync } from 'expo'
import { createMMKV } from 'react-native-mmkv'

/**
 * Reloads the JavaScript. What an iPhone keeps locked until its first unlock is read anew: else it would seem to be gone
 * until the process ends.
 */
export function restartApp() {
  createMMKV().trim() // this also forgets what has been read
  void reloadAppAsync()
}
