import * as SecureStore from 'expo-secure-store'
import type { Credentials } from './credentials.types'

/** A push may start the app while the phone is locked. The tokens stay out of backups. */
const options = { keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY }

export const { readCredential, writeCredential, onCredentialChange }: Credentials = {
  readCredential: (name) => SecureStore.getItemAsync(name, options),
  writeCredential: (name, value) =>
    value ? SecureStore.setItemAsync(name, value, options) : SecureStore.deleteItemAsync(name, options),
  onCredentialChange() {}, // one app, one window
}
