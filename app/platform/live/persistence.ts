import * as sdk from 'firebase/auth'
import { readCredential, writeCredential } from '../credentials'

/** The protected storage allows few characters in a name. */
const nameOf = (key: string) => key.replace(/[^\w.-]/g, '_')

const storage = {
  getItem: (key: string) => readCredential(nameOf(key)),
  setItem: (key: string, value: string) => writeCredential(nameOf(key), value),
  removeItem: (key: string) => writeCredential(nameOf(key), ''),
}

/** Exists in the phones' build of the package, but not in its types. */
const { getReactNativePersistence } = sdk as unknown as {
  getReactNativePersistence(from: typeof storage): sdk.Persistence
}

export const persistence = getReactNativePersistence(storage)
