import * as SecureStore from 'expo-secure-store'
import type { Credentials } from './credentials.types'

/** Readable while the phone is locked, since a push may start the app then. Excluded from backups. */
const options = { keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY }

export const { readCredential, writeCredential, onCredentialChange }: Credentials = {
  readCredential: (name) => SecureStore.getItemAsync(name, options),
  writeCredential: (name, value) =>
    value ? SecureStore.setItemAsync(name, value, options) : SecureStore.deleteItemAsync(name, options),
  onCredentialChange() {}, // a phone has no other tabs
}
